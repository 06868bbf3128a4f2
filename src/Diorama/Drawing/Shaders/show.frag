// The 3D picture of software drawing: what has been refined, and over it what is new.
#include color.glsl

uniform sampler2D kept;
uniform sampler2D fresh;                 // the sum of refined pictures, or the one just drawn
uniform float share;                     // of the refined ones; below 0: see the map
uniform sampler2D changes;               // where the one just drawn shows

in vec2 spot;
out vec4 result;

void main()
{
    vec4 old = texture(kept, spot), now = texture(fresh, spot);
    if (share >= 0.0)
        result = vec4(mix(old.rgb, toScreenColor(now.rgb / now.a), share), 1);
    else
        result = vec4(mix(old.rgb, now.rgb, smoothstep(0.0, 1.0, texture(changes, spot).r)), 1);
}
