// One of many pictures of the same scene, each with a slightly different direction of the light from sun and sky.
// Their average has soft shadows and smooth edges.
#include color.glsl

uniform vec3 eyeWay;                     // from the scene's centre to the eye
uniform vec3 sunWay;
uniform vec3 skyWay;
uniform vec3 sunColor;
uniform vec3 skyColor;
uniform vec3 groundColor;
uniform mat4 screenToSun;                // from pixels and depth to the shadow maps
uniform mat4 screenToSky;
uniform sampler2DShadow sunMap;
uniform sampler2DShadow skyMap;

#ifdef TEXTURE
uniform sampler2D picture;
in vec2 spot;
#endif

in vec3 worldNormal;
in vec4 ownColor;
flat in vec4 ownSurface;                 // glow, grey, white, flat (no lighting)
out vec4 result;

float gleam(float spread, float cosine)
{
    float narrow = spread * spread;
    float slope = cosine * cosine * (narrow - 1.0) + 1.0;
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

    vec3 normal = normalize(worldNormal);
    vec4 atSun = screenToSun * vec4(gl_FragCoord.xyz, 1), atSky = screenToSky * vec4(gl_FragCoord.xyz, 1);
    float toSun = max(dot(normal, sunWay), 0.0), toSky = max(dot(normal, skyWay), 0.0);
    float sun = toSun * texture(sunMap, atSun.xyz / atSun.w);
    // Steep directions are more frequent, so their light is divided by their height.
    float sky = 1.06 * toSky / skyWay.y * texture(skyMap, atSky.xyz / atSky.w);

    float cosine = max(dot(normal, normalize(sunWay + eyeWay)), 0.0);
    float shine = 0.04 * (gleam(0.1225, cosine) + 0.35 * gleam(0.03, cosine)) / (4.0 * max(toSun, 0.15));

    // Light reflected by surrounding objects, on average a warm grey.
    vec3 light = color.rgb * (sunColor * sun + skyColor * sky + groundColor * (0.5 - 0.4 * normal.y) + ownSurface.x);
    light += sunColor * min(3.14159 * sun * shine, 4.0);
    light = mix(mix(light, color.rgb, ownSurface.w), vec3(1), ownSurface.z);
    result = vec4(light * color.a, color.a);
}
