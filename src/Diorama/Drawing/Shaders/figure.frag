#include color.glsl
#include cut.glsl

uniform vec3 eye;
uniform vec3 sunWay;                     // towards the sun
uniform vec3 sunColor;
uniform vec3 skyColor;
uniform vec3 groundColor;

#ifdef TEXTURE
uniform sampler2D picture;
in vec2 spot;
#endif

in vec4 worldPlace;                      // position, roughness
in vec3 worldNormal;
in vec4 ownColor;
flat in vec4 ownSurface;                      // glow, grey, white, flat (no lighting)
out vec4 result;

#ifdef SHADE
#include shade.glsl
#endif

const float fullCoat = 0.35, clearCoatSpread = 0.0625;   // the sun's size makes the reflection wider than the coat's roughness of 0.15

float gleam(float spread, float cosine)
{
    float narrow = spread * spread;
    float slope = cosine * cosine * (narrow - 1) + 1;
    return narrow / (3.14159 * slope * slope);
}

void main()
{
    vec4 color = ownColor;
#ifdef TEXTURE
    vec4 texel = texture(picture, spot);
    color *= vec4(toLight(texel.rgb / max(texel.a, 0.004)), texel.a);
#endif
    color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.25, 0.6, 0.15))), ownSurface.y);

    float roughness = worldPlace.w;
    float clearCoat = fullCoat * min(3.0 * (1.0 - roughness), 1.0);      // matt surfaces have no coat
    vec3 normal = normalize(worldNormal);
    vec3 toEye = normalize(eye - worldPlace.xyz);
    float facing = clamp(dot(normal, toEye), 0.001, 1.0);    // rounding may exceed 1, and pow below doesn't take negative numbers
    float toSun = max(dot(normal, sunWay), 0);

    vec2 shade = vec2(1);                // the sun's share, the sky's share
#ifdef SHADE
    shade = shadeAt(worldPlace.xyz);
#endif
    float sun = toSun * shade.x;

    // Light reflected between surfaces keeps their colour: dark corners of a red toy are deep red, not black.
    vec3 bounce = color.rgb * 0.5, open = vec3(shade.y);
    open = max(open, ((open * (2.0404 * bounce - 0.3324) + (0.6417 - 4.7951 * bounce)) * open + (2.7552 * bounce + 0.6903)) * open);
    vec3 sky = mix(groundColor, skyColor, normal.y * 0.5 + 0.5);
    const vec3 toys = vec3(0.16, 0.12, 0.09);    // objects that hide the sky reflect some light, on average a warm one
    vec3 light = color.rgb * (sunColor * sun + sky * open + toys * (1.0 - shade.y));

    vec3 halfway = normalize(sunWay + toEye);
    float cosine = max(dot(normal, halfway), 0);
    float spread = roughness * roughness + 0.04;
    float glossy = 0.04 * gleam(spread, cosine) / (4 * max(toSun * facing, 0.15));
    float coat = 0.04 * clearCoat * gleam(clearCoatSpread, cosine) / (4 * max(toSun * facing, 0.15));
    light += sunColor * 3.14159 * sun * (glossy + coat);

    // Polished edges reflect the objects beside them, not the sky.
    float edge = pow(1.0 - facing, 5.0);
    float mirror = (0.04 + 0.96 * edge) * (clearCoat + (1.0 - roughness) * (1.0 - roughness));
    float upwards = clamp(reflect(-toEye, normal).y, 0.0, 1.0);
    light += skyColor * (shade.y * shade.y * upwards * min(mirror, 0.5));

    light += color.rgb * ownSurface.x;
    light = mix(light, color.rgb, ownSurface.w);
    light = mix(light, vec3(1), ownSurface.z);
    result = vec4(toScreenColor(light) * color.a, color.a) * uncut();
}
