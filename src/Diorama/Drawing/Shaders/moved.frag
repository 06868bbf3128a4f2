// Marks where figures have moved since the refinement started: there, the quick picture's alpha has changed. Covers a few pixels more, since edges of
// the refined picture reach further, and fades out around them. Green tells how much brighter it has become where a shadow has left.
uniform sampler2D quick;
uniform sampler2D before;

in vec2 spot;
out vec4 result;

void main()
{
    ivec2 size = textureSize(quick, 0), middle = ivec2(spot * vec2(size));
    float share = 0.0, brighter = 0.0;
    for (int i = 0; i < 25; i++)
    {
        ivec2 way = ivec2(i % 5 - 2, i / 5 - 2);
        ivec2 at = clamp(middle + 4 * way, ivec2(0), size - 1);
        bool isNear = max(abs(way.x), abs(way.y)) < 2;
        vec4 change = texelFetch(quick, at, 0) - texelFetch(before, at, 0);
        if (change.a != 0.0)
            share = max(share, isNear ? 1.0 : 0.4);
        else
            brighter = max(brighter, change.g);
    }
    result = vec4(share, brighter, 0, 0);
}
