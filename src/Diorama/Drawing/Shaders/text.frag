#include gleam.glsl
#include cut.glsl

uniform sampler2D picture;
uniform vec2 sheet;
uniform float range;                     // atlas pixels between the lowest and the highest value

in vec2 spot;
in vec4 color;
flat in vec4 state;
out vec4 result;

void main()
{
    float step = length(vec2(dFdx(spot.x), dFdy(spot.x))) * sheet.x / range;
    // A wide outline of small letters ends where the atlas does, else it would fill their whole rectangle.
    float edge = max(state.y, step / 2.0);
    float cover = clamp((texture(picture, spot).r - edge) / step + 0.5, 0.0, 1.0);
    vec4 color = color;
    if (state.x > 0.0)
        color.rgb += (color.a - color.rgb) * gleamAt(gl_FragCoord.xy);
    result = color * cover * uncut();
}
