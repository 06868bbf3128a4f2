// The distance from each pixel to the nearest covered one in its row.
uniform sampler2D mask;
uniform int reach;

out vec4 result;

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    int last = textureSize(mask, 0).x - 1;
    float nearest = 1.0;
    for (int i = 0; i <= reach; i++)
    {
        float cover = max(texelFetch(mask, ivec2(min(at.x + i, last), at.y), 0).r, texelFetch(mask, ivec2(max(at.x - i, 0), at.y), 0).r);
        if (cover > 0.0)
        {
            // Half-covered pixels count as half a pixel farther away.
            nearest = (float(i) + 1.0 - cover) / float(reach + 1);
            break;
        }
    }
    result = vec4(nearest, texelFetch(mask, at, 0).r, 0, 1);
}
