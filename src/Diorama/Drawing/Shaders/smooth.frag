// Blurs the noise of the shade map along one axis, but not across the edges of objects.
uniform sampler2D shadeMap;
uniform ivec2 way;

out vec4 result;

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy), last = textureSize(shadeMap, 0) - 1;
    vec4 center = texelFetch(shadeMap, at, 0);
    vec3 sum = vec3(center.xy, 1);
    float before = texelFetch(shadeMap, clamp(at - way, ivec2(0), last), 0).z, after = texelFetch(shadeMap, clamp(at + way, ivec2(0), last), 0).z;
    float slope = abs(after - center.z) < abs(center.z - before) ? after - center.z : center.z - before;
    for (int i = -4; i <= 4; i++)
    {
        if (i == 0)
            continue;
        vec3 texel = texelFetch(shadeMap, clamp(at + way * i, ivec2(0), last), 0).xyz;
        float weight = exp(-float(i * i) * 0.08) * clamp(1.5 - abs(texel.z - center.z - slope * float(i)) * 8, 0, 1);
        sum += vec3(texel.xy, 1) * weight;
    }
    result = vec4(sum.xy / sum.z, center.z, 1);
}
