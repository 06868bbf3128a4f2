// The 3D picture with software GL: the refined picture, covered by the quick one where something has changed.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D quick;                 // the last quick picture
uniform sampler2D sum;                   // sum of the refined pictures
uniform float share;                     // opacity of the refined picture
uniform sampler2D changes;               // where the quick picture is visible

in vec2 spot;
out vec4 result;

void main()
{
    vec3 color = texture(kept, spot).rgb;
    if (share > 0.0)
    {
        vec4 fine = texture(sum, spot);
        color = mix(color, toScreenColor(fine.rgb / fine.a), share);
    }
    float change = texture(changes, spot).r;
    if (change > 0.0)
        color = mix(color, texture(quick, spot).rgb, smoothstep(0.0, 1.0, change));
    result = vec4(color, 1);
}
