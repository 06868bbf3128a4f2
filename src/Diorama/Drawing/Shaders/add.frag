// Leaves out what has moved since the refinement started, such as toys that turn in place.
uniform sampler2D picture;
uniform sampler2D moved;

in vec2 spot;
out vec4 result;

void main()
{
    float share = 1.0 - smoothstep(0.1, 0.8, texture(moved, spot).r);
    result = share * vec4(min(texelFetch(picture, ivec2(gl_FragCoord.xy), 0).rgb, 1.5), 1);
}
