// A fast version of figure.frag for software GL.
#include color.glsl

uniform vec3 eyeWay;                     // from the scene's centre to the eye
uniform vec3 sunWay;
uniform vec3 sunColor;
uniform vec3 skyColor;
uniform vec3 groundColor;
uniform float roughness;
uniform mat4 screenToSun;                // from pixels and depth to the shadow map
uniform sampler2DShadow sunMap;
uniform bool isGround;                   // the figure casts no shadow, so it needs no bias; shadows on it are darker than on toys, as in still.frag

const float softness = 0.008, bias = 0.008;

#ifdef TEXTURE
uniform sampler2D picture;
in vec2 spot;
#endif

in vec3 worldNormal;
in vec4 ownColor;
flat in vec4 ownSurface;                 // glow, grey, white, flat (no lighting)
out vec4 result;

void main()
{
    vec4 color = ownColor;
#ifdef TEXTURE
    vec4 texel = texture(picture, spot);
    color *= vec4(toLight(texel.rgb / max(texel.a, 0.004)), texel.a);
#endif
    color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.25, 0.6, 0.15))), ownSurface.y);

    vec3 normal = normalize(worldNormal);
    vec4 place = screenToSun * vec4(gl_FragCoord.xyz, 1);
    vec3 at = place.xyz / place.w - vec3(0, 0, isGround ? 0.0 : bias);
    // Four samples per pixel, with different offsets for neighbouring pixels, give the shadow a soft edge.
    vec2 cell = mod(floor(gl_FragCoord.xy), 2.0);
    vec2 way = softness * mix(mix(vec2(1.0, 0.1), vec2(0.35, 0.4), cell.x), mix(vec2(0.2, 0.75), vec2(0.65, 0.8), cell.x), cell.y);
    float lit = 0.25 * (texture(sunMap, at + vec3(way, 0)) + texture(sunMap, at + vec3(-way.y, way.x, 0))
        + texture(sunMap, at + vec3(-way, 0)) + texture(sunMap, at + vec3(way.y, -way.x, 0)));
    lit -= dFdx(lit) * (cell.x - 0.5);
    lit -= dFdy(lit) * (cell.y - 0.5);

    float toSun = max(dot(normal, sunWay), 0.0);
    float gleam = max(dot(normal, normalize(sunWay + eyeWay)), 0.0);
    gleam *= gleam;
    gleam *= gleam;
    gleam *= gleam;
    gleam *= gleam;
    float sharp = gleam * gleam * gleam * gleam;
    vec3 sky = mix(groundColor, skyColor, normal.y * 0.5 + 0.5) * ((isGround ? 0.3 : 0.45) + 0.55 * lit);
    float shine = roughness < 1.0 ? 0.06 * gleam + 0.5 * sharp * sharp : 0.02 * toSun; // matt surfaces shine evenly
    vec3 light = color.rgb * (sunColor * (toSun * lit) + sky + ownSurface.x) + sunColor * (lit * shine);
    light = mix(mix(light, color.rgb, ownSurface.w), vec3(1), ownSurface.z);
    result = vec4(toScreenColor(light), color.a); // alpha is the figure's mark
}
