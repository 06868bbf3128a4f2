layout(location = 0) in vec2 place;      // UI units from the middle of the view
layout(location = 1) in vec2 local;      // relative to the panel's centre
layout(location = 2) in vec2 cornerSize;       // half the size
layout(location = 3) in vec4 cornerWidths;     // radius, border, lip, light
layout(location = 4) in vec4 cornerMore;       // stroke, drop, blur, sheen
layout(location = 5) in vec4 cornerTop;
layout(location = 6) in vec4 cornerBottom;
layout(location = 7) in vec4 cornerBorder;
layout(location = 8) in vec4 cornerLip;
layout(location = 9) in vec4 cornerLight;
layout(location = 10) in vec4 cornerShadow;
layout(location = 11) in vec4 cornerState;     // opacity, gleam, start and length of the visible part

uniform vec2 view;                       // half the view's size in UI units

out vec2 spot;
flat out vec2 extent;
flat out vec4 widths, more, top, bottom, border, lip, light, shadow, state;

void main()
{
    gl_Position = vec4(place / view, 0, 1);
    spot = local;
    extent = cornerSize;
    widths = cornerWidths;
    more = cornerMore;
    top = cornerTop;
    bottom = cornerBottom;
    border = cornerBorder;
    lip = cornerLip;
    light = cornerLight;
    shadow = cornerShadow;
    state = cornerState;
}
