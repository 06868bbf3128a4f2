// Half a step of noise. Colours that change slowly would show as stripes, since each step is many pixels wide. Even colours stay as they are.
float grain()
{
    return (fract(dot(gl_FragCoord.xy, vec2(0.75487767, 0.56984029))) - 0.5) / 256.0;
}
