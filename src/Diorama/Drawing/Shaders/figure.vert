// Per vertex.
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 normal;
layout(location = 3) in vec4 color;      // linear colour, roughness

// Per figure.
layout(location = 4) in vec4 placeX;
layout(location = 5) in vec4 placeY;
layout(location = 6) in vec4 placeZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 surface;    // glow, grey, white, flat

uniform mat4 toScreen;

#ifdef COLOR
uniform vec4 paint;
uniform vec4 tiling;                     // scale, offset
uniform float roughness;                 // negative: the model's own
out vec4 ownColor;
flat out vec4 ownSurface;
#ifndef LEAN
out vec4 worldPlace;                     // position, roughness
#endif
#ifdef TEXTURE
out vec2 spot;
#endif
#endif

#if defined(COLOR) || defined(NORMAL)
out vec3 worldNormal;
#endif

void main()
{
    vec4 corner = vec4(position, 1);
    vec3 place = vec3(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner));
    gl_Position = toScreen * vec4(place, 1);

#if defined(COLOR) || defined(NORMAL)
    // Normals of scaled figures are scaled inversely.
    vec3 stretch = placeX.xyz * placeX.xyz + placeY.xyz * placeY.xyz + placeZ.xyz * placeZ.xyz;
    vec3 turned = normal.xyz / stretch;
    worldNormal = vec3(dot(placeX.xyz, turned), dot(placeY.xyz, turned), dot(placeZ.xyz, turned));
#ifndef LEAN
    worldNormal = normalize(worldNormal);
#endif
#endif

#ifdef COLOR
    ownColor = vec4(color.rgb, 1) * paint * tint;
    ownSurface = surface;
#ifndef LEAN
    worldPlace = vec4(place, roughness < 0.0 ? color.a : roughness);
#endif
#ifdef TEXTURE
    spot = uv * tiling.xy + tiling.zw;
#endif
#endif
}
