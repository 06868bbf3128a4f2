uniform sampler2DShadow blobMap;         // rounded stand-ins of the figures, as the sun sees them
uniform mat4 toSun;
uniform vec2 blobReach;                  // softness in the map, distance from the surface in the world

vec2 blobShade(vec3 place, vec3 normal)
{
    vec3 at = (toSun * vec4(place + normal * blobReach.y, 1)).xyz;
    float lit = texture(blobMap, at)
        + texture(blobMap, at + vec3(blobReach.x, 0.4 * blobReach.x, 0))
        + texture(blobMap, at + vec3(-0.4 * blobReach.x, blobReach.x, 0))
        + texture(blobMap, at + vec3(-blobReach.x, -0.4 * blobReach.x, 0))
        + texture(blobMap, at + vec3(0.4 * blobReach.x, -blobReach.x, 0));
    return vec2(lit * 0.2, 0.6 + lit * 0.08);
}
