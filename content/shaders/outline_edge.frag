// Pass 0 widens white shapes, pass 1 leaves only what that has added, and pass 2 lays it over the picture.
uniform vec4 outlineWidth;
uniform vec4 edgeColor;
uniform sampler2D widened;
uniform sampler2D edge;

void main()
{
#if PASS == 0
    float most = texture(picture, spot).a;
    for (int i = 0; i < 12; i++)
    {
        float turn = float(i) * 0.5235988;
        most = max(most, texture(picture, spot + outlineWidth.x * pixel * vec2(cos(turn), sin(turn))).a);
    }
    result = vec4(most);
#elif PASS == 1
    result = vec4(edgeColor.rgb, edgeColor.a * clamp(texture(widened, spot).a - texture(picture, spot).a, 0.0, 1.0));
#else
    vec4 line = texture(edge, spot);
    vec4 own = texture(picture, spot);
    result = vec4(mix(own.rgb, line.rgb, line.a), own.a);
#endif
}
