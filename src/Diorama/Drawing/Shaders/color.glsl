// The curve of sRGB, near enough for eight bits.
vec3 toScreenColor(vec3 light)
{
    vec3 clamped = clamp(light, 0, 1);
    return max(1.055 * pow(clamped, vec3(1 / 2.4)) - 0.055, clamped * min(12.92 * vec3(1), 0.0031308 * 12.92 / max(clamped, 1e-6)));
}

vec3 toLight(vec3 color)
{
    return color * (color * (color * 0.305306011 + 0.682171111) + 0.012522878);
}
