uniform vec2 gleam;                      // where the running light is, its width; in pixels along the diagonal

// A soft white band that runs over everything that flashes.
float gleamAt(vec2 pixel)
{
    float distance = abs(pixel.x - 0.5 * pixel.y - gleam.x) / gleam.y;
    return 0.55 * smoothstep(1.0, 0.2, distance);
}
