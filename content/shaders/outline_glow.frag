// Pass 0 blurs white shapes in one direction; pass 1 lays what sticks out of them over the picture.
uniform vec4 offsets;
uniform vec4 outlineColor;
uniform sampler2D shapes;
uniform sampler2D blurred;

void main()
{
#if PASS == 0
    vec4 sum = 0.4 * texture(picture, spot);
    sum += 0.15 * (texture(picture, spot + offsets.xy) + texture(picture, spot - offsets.xy));
    sum += 0.10 * (texture(picture, spot + 2.0 * offsets.xy) + texture(picture, spot - 2.0 * offsets.xy));
    sum += 0.05 * (texture(picture, spot + 3.0 * offsets.xy) + texture(picture, spot - 3.0 * offsets.xy));
    result = sum;
#else
    float glow = clamp(texture(blurred, spot).a - texture(shapes, spot).a, 0.0, 1.0);
    vec4 own = texture(picture, spot);
    result = vec4(mix(own.rgb, outlineColor.rgb, glow * outlineColor.a), own.a);
#endif
}
