// Draws the outline of the covered pixels, with a glow.
uniform sampler2D rows;
uniform int reach;
uniform vec4 color;                      // premultiplied
uniform float width;
uniform float glow;

out vec4 result;

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    int last = textureSize(rows, 0).y - 1;
    float span = float(reach + 1), nearest = span * span;
    for (int i = -reach; i <= reach; i++)
    {
        float side = texelFetch(rows, ivec2(at.x, clamp(at.y + i, 0, last)), 0).r;
        if (side < 1.0)
            nearest = min(nearest, side * side * span * span + float(i * i));
    }
    float distance = sqrt(nearest), inside = texelFetch(rows, at, 0).g;
    float line = clamp(width + 0.5 - distance, 0.0, 1.0);
    float shine = glow > 0.0 ? clamp(1.0 - (distance - width) / glow, 0.0, 1.0) : 0.0;
    result = color * max(line, 0.8 * shine * shine) * (1.0 - inside);
}
