// The quick picture, visible only where something has changed.
uniform sampler2D quick;
uniform sampler2D changes;

in vec2 spot;
out vec4 result;

void main()
{
    float share = smoothstep(0.0, 1.0, texture(changes, spot).r);
    result = vec4(texture(quick, spot).rgb * share, share);
}
