// Fades from the kept picture to the mean of the refined ones.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D sum;                   // sum of the refined pictures
uniform float share;                     // opacity of their mean
uniform float brink;                     // share of the width in which it fades out towards the sides; 0: none

in vec2 spot;
out vec4 result;

void main()
{
    vec4 fine = texture(sum, spot);
    vec3 color = fine.a > 0.0 ? toScreenColor(fine.rgb / fine.a) : vec3(0);
    float side = min(spot.x, 1.0 - spot.x);
    float inside = side < brink ? smoothstep(0.0, brink, side) : 1.0;
    result = vec4(mix(texture(kept, spot).rgb, color, share * inside), 1);
}
