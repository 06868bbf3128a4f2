// Approximates the sRGB curve without powers, exactly enough for 8-bit colours.
vec3 toScreenColor(vec3 light)
{
    vec3 once = sqrt(clamp(light, 0.0, 1.0)), twice = sqrt(once), thrice = sqrt(twice);
    return 0.585122381 * once + 0.783140355 * twice - 0.368262736 * thrice;
}

vec3 toLight(vec3 color)
{
    return color * (color * (color * 0.305306011 + 0.682171111) + 0.012522878);
}
