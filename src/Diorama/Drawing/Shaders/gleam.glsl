uniform vec2 gleam;                      // position and width of the moving light, in pixels along the diagonal

// A soft white band that moves across everything with the look Flash.
float gleamAt(vec2 pixel)
{
    float distance = abs(pixel.x - 0.5 * pixel.y - gleam.x) / gleam.y;
    return 0.55 * (1.0 - smoothstep(0.2, 1.0, distance));
}
