// The refined picture, and the quick one where figures have moved since the refinement started.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D quick;
uniform sampler2D before;                // the quick picture at that time
uniform sampler2D moved;
#ifdef MEAN
uniform sampler2D sum;                   // of the refined pictures; alpha is their number
uniform float enough;                    // so many replace the kept picture
uniform float brink;                     // share of the width in which they fade out towards the sides; 0: none
#endif

in vec2 spot;
out vec4 result;

void main()
{
    vec3 color = texelFetch(kept, ivec2(gl_FragCoord.xy), 0).rgb;
#ifdef MEAN
    vec4 fine = texelFetch(sum, ivec2(gl_FragCoord.xy), 0);
    float side = min(spot.x, 1.0 - spot.x);
    float inside = side < brink ? smoothstep(0.0, brink, side) : 1.0;
    color = mix(color, toScreenColor(fine.rgb / max(fine.a, 0.01)), min(fine.a / enough, 1.0) * inside);
#endif

    // Where no figure has moved, only shadows have. The quick ones are less exact, so nothing becomes brighter or darker than it is in both pictures.
    vec3 now = texture(quick, spot).rgb, change = now - texture(before, spot).rgb;
    // They are also smaller than the refined ones. So where one has left, the pixels around become brighter, too.
    vec2 around = texture(moved, spot).rg;
    if (change.g >= 0.0)
        change = max(change, around.g);
    color = clamp(color + change, min(color, now), max(color, now));
    result = vec4(mix(color, now, smoothstep(0.1, 0.8, around.r)), 1);
}
