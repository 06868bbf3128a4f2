// The 3D picture of software drawing: what has been refined, and over it what is new.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D quick;                 // the picture just drawn
uniform sampler2D sum;                   // of refined pictures
uniform float share;                     // how much of them shows
uniform sampler2D changes;               // where the one just drawn shows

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
