uniform sampler2D sheet;

in vec2 spot;
in vec4 color;
out vec4 result;

void main()
{
    result = vec4(color.rgb, 1) * color.a * texture(sheet, spot).r;
}
