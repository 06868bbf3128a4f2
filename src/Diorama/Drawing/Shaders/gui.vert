layout(location = 0) in vec2 place;      // position from the upper left corner of the view
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 cornerColor;

uniform vec2 view;

out vec2 spot;
out vec4 color;

void main()
{
    gl_Position = vec4(place.x / view.x * 2.0 - 1.0, 1.0 - place.y / view.y * 2.0, 0, 1);
    spot = uv;
    color = cornerColor;
}
