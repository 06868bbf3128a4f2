// The light from the sun and the sky at each visible point.
uniform sampler2D depthMap;
uniform sampler2D normalMap;
uniform sampler2D sunDepth;
uniform sampler2DShadow sunTest;

uniform mat4 fromScreen;
uniform vec4 distanceOf;                 // converts a position to its distance along the viewing axis
uniform float skyReach;                  // radius of ambient occlusion, as a share of the picture's height
uniform float skyRadius;                 // the same radius in world units
uniform vec2 aspect;                     // 1 / width, 1 / height, both relative to the height
uniform mat4 toSun;                      // to coordinates of the sun map, 0 … 1
uniform vec3 sunWay;
uniform float sunSpan;                   // width of the sun map in world units
uniform float sunLength;                 // its depth in world units
uniform float sunOn;

in vec2 spot;
out vec4 result;

const float golden = 2.39996323;
const float sunTangent = 0.0787;         // half the sun's size of 9 degrees

vec3 placeAt(vec2 where)
{
    vec4 place = fromScreen * vec4(vec3(where, texture(depthMap, where).r) * 2 - 1, 1);
    return place.xyz / place.w;
}

vec2 ring(int i, int count, float turn)
{
    float angle = float(i) * golden + turn;
    return sqrt((float(i) + 0.5) / float(count)) * vec2(cos(angle), sin(angle));
}

float sunShare(vec3 place, vec3 normal, float turn)
{
    const int searches = 12, tests = 20;
    float facing = dot(normal, sunWay);
    if (sunOn == 0 || facing <= 0)
        return sunOn == 0 ? 1.0 : 0.0;

    vec3 at = (toSun * vec4(place + normal * 0.02, 1)).xyz;
    if (clamp(at.xy, 0, 1) != at.xy)
        return 1.0;

    // On a sloping surface, neighbouring points are nearer to the sun or farther away. They must not count as shadows.
    vec3 seen = mat3(toSun) * normal;
    vec2 slope = -seen.xy / min(seen.z, -1e-5) * (sunSpan * sunSpan) / (sunLength * sunLength);
    float steep = length(slope) * sunLength / sunSpan;
    slope *= min(1.0, 4.0 / max(steep, 1e-4));
    float bias = (0.02 + 2.0 * sunSpan / float(textureSize(sunDepth, 0).x) * min(steep, 4.0)) / sunLength;

    float widest = min(sunTangent * at.z * sunLength, 1.2) / sunSpan;
    float sum = 0, count = 0;
    for (int i = 0; i < searches; i++)
    {
        vec2 offset = ring(i, searches, turn) * widest;
        float depth = texture(sunDepth, at.xy + offset).r;
        if (depth < at.z + dot(slope, offset) - bias)
        {
            sum += depth;
            count++;
        }
    }
    if (count == 0)
        return 1.0;

    float height = (at.z - sum / count) * sunLength;
    float width = clamp(sunTangent * height, 0.03, 1.2) / sunSpan;
    float lit = 0;
    for (int i = 0; i < tests; i++)
    {
        vec2 offset = ring(i, tests, turn) * width;
        lit += texture(sunTest, vec3(at.xy + offset, at.z + dot(slope, offset) - bias));
    }
    return lit / float(tests);
}

float skyShare(vec3 place, vec3 normal, float turn)
{
    const int samples = 20;
    float hidden = 0;
    for (int i = 0; i < samples; i++)
    {
        // More samples near the point, for contact shadows.
        float share = (float(i) + 0.5) / float(samples);
        float angle = float(i) * golden + turn;
        vec2 where = spot + vec2(cos(angle), sin(angle)) * share * share * skyReach * aspect;
        vec3 way = placeAt(where) - place;
        float far = length(way);
        float near = clamp(1.3 - far / skyRadius, 0.0, 1.0);
        hidden += max(dot(way / max(far, 1e-4), normal) - 0.05, 0.0) * near;
    }
    float open = clamp(1.0 - hidden * 2.4 / float(samples), 0.0, 1.0);
    return open * open * 0.35 + open * 0.65;
}

void main()
{
    if (texture(depthMap, spot).r == 1)
    {
        result = vec4(1, 1, 1000, 1);
        return;
    }

    vec3 place = placeAt(spot);
    vec3 normal = normalize(texture(normalMap, spot).xyz * 2 - 1);
    float turn = 6.2831853 * fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
    result = vec4(sunShare(place, normal, turn), skyShare(place, normal, turn), dot(distanceOf, vec4(place, 1)), 1);
}
