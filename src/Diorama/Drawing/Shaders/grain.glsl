// Dithering: half a colour step of noise avoids visible bands in slow gradients. Plain colours stay unchanged.
float grain()
{
    return (fract(dot(gl_FragCoord.xy, vec2(0.75487767, 0.56984029))) - 0.5) / 256.0;
}
