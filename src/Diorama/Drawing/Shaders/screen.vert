// A triangle that covers the whole target.
out vec2 spot;

void main()
{
    spot = vec2((gl_VertexID & 1) * 2, (gl_VertexID >> 1) * 2);
    gl_Position = vec4(spot * 2 - 1, 0, 1);
}
