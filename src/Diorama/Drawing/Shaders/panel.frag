#include gleam.glsl
#include cut.glsl
#include grain.glsl

in vec2 spot;
flat in vec2 extent;
flat in vec4 widths, more, top, bottom, border, lip, light, shadow, state;
out vec4 result;

float pixel;

float box(vec2 at, vec2 size, float radius)
{
    vec2 corner = abs(at) - size + radius;
    return min(max(corner.x, corner.y), 0.0) + length(max(corner, 0.0)) - radius;
}

float cover(float distance)
{
    return clamp(0.5 - distance / pixel, 0.0, 1.0);
}

void lay(inout vec4 under, vec4 color, float share)
{
    float alpha = color.a * share;
    under = under * (1.0 - alpha) + vec4(color.rgb * alpha, alpha);
}

// Distance to the visible part of a ring or disc, which runs clockwise from the top. Rings have round ends.
float part(vec2 at, float distance)
{
    float begin = state.z, share = state.w;
    if (share >= 0.999)
        return distance;
    float angle = fract(atan(at.x, at.y) / 6.2831853 - begin);
    float stroke = more.x;
    if (stroke == 0.0)
    {
        float past = angle < share ? -min(angle, share - angle) : min(1.0 - angle, angle - share);
        return max(distance, past * 6.2831853 * length(at));
    }
    if (angle < share)
        return distance;
    float radius = extent.x - stroke * 0.5;
    vec2 ends = vec2(begin, begin + share) * 6.2831853;
    return min(length(at - radius * vec2(sin(ends.x), cos(ends.x))), length(at - radius * vec2(sin(ends.y), cos(ends.y)))) - stroke * 0.5;
}

void main()
{
    float radius = widths.x, rim = widths.y, thickness = widths.z, edge = widths.w;
    float stroke = more.x, drop = more.y, blur = more.z, sheen = more.w;
    pixel = max(length(vec2(dFdx(spot.x), dFdy(spot.x))), 1e-4);

    float face = box(spot, extent, radius);
    vec2 low = spot + vec2(0, thickness);
    float plate = thickness == 0.0 ? face : box(low, extent, radius);
    if (stroke > 0.0)
    {
        face = abs(face + stroke * 0.5) - stroke * 0.5;
        plate = face;
    }
    face = part(spot, face);
    plate = stroke > 0.0 ? face : part(low, plate);

    float inside = cover(face);
    vec4 paint = mix(bottom, top, clamp(spot.y / extent.y * 0.5 + 0.5, 0.0, 1.0));

    // The parts below a transparent face must not be visible through it.
    float below = paint.a > 0.99 ? 1.0 : 1.0 - inside;
    result = vec4(0);
    if (shadow.a > 0.0 && stroke > 0.0)
    {
        float near = clamp(1.0 - max(face, 0.0) / blur, 0.0, 1.0);
        lay(result, shadow, 0.7 * near * near);
    }
    else if (shadow.a > 0.0)
        lay(result, shadow, (1.0 - smoothstep(-blur, blur, box(low + vec2(0, drop), extent + rim, radius + rim))) * below);
    if (rim > 0.0)
        lay(result, border, cover(min(face, plate) - rim) * below);
    if (thickness > 0.0)
        lay(result, lip, cover(plate) * below);
    lay(result, paint, inside);
    if (edge > 0.0)
        lay(result, light, inside * (1.0 - cover(box(spot + vec2(0, edge), extent, radius))));
    if (sheen > 0.0)
    {
        vec2 size = vec2(extent.x - 10.0, extent.y * 0.42);
        lay(result, vec4(1, 1, 1, sheen), cover(box(spot - vec2(0, extent.y - 10.0 - size.y), size, min(max(radius - 10.0, 0.0), size.y))));
    }

    if (state.y > 0.0)
        result.rgb += (result.a - result.rgb) * gleamAt(gl_FragCoord.xy) * inside;
    result *= state.x * uncut();
    result.rgb += grain();
}
