layout(location = 0) in vec2 place;      // UI units from the middle of the view
layout(location = 1) in vec2 uv;         // pixels of the texture
layout(location = 2) in vec4 cornerColor;      // premultiplied
layout(location = 3) in vec4 cornerState;      // pictures: grey, brightness, gleam; text: gleam, edge

uniform vec2 view;
uniform vec2 sheet;

out vec2 spot;
out vec4 color;
flat out vec4 state;

void main()
{
    gl_Position = vec4(place / view, 0, 1);
    spot = uv / sheet;
    color = cornerColor;
    state = cornerState;
}
