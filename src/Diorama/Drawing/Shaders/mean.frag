// Fades from the kept picture to the mean of the refined ones.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D sum;                   // sum of the refined pictures
uniform float share;                     // opacity of their mean

in vec2 spot;
out vec4 result;

void main()
{
    vec4 fine = texture(sum, spot);
    vec3 color = fine.a > 0.0 ? toScreenColor(fine.rgb / fine.a) : vec3(0);
    result = vec4(mix(texture(kept, spot).rgb, color, share), 1);
}
