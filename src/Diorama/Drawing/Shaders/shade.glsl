uniform sampler2D shadeMap;              // sun, sky, distance
uniform float shadeScale;                // its size relative to the picture
uniform vec4 shadeDistance;              // converts a position to the stored distance

// Interpolates the four nearest pixels of the map, except those of surfaces behind or in front.
vec2 shadeAt(vec3 place)
{
    vec2 size = vec2(textureSize(shadeMap, 0));
    vec2 at = gl_FragCoord.xy * shadeScale - 0.5;
    ivec2 corner = ivec2(floor(at));
    vec2 share = at - vec2(corner);
    float distance = dot(shadeDistance, vec4(place, 1));
    ivec2 last = ivec2(size) - 1;
    vec3 sum = vec3(0);
    for (int i = 0; i < 4; i++)
    {
        ivec2 step = ivec2(i & 1, i >> 1);
        vec3 texel = texelFetch(shadeMap, clamp(corner + step, ivec2(0), last), 0).rgb;
        vec2 near = mix(1 - share, share, vec2(step));
        float weight = (near.x * near.y + 0.01) / (0.02 + abs(texel.z - distance));
        sum += vec3(texel.xy, 1) * weight;
    }
    return sum.xy / sum.z;
}
