// Half a step of noise. Colours that change slowly would show as stripes, since each step is many pixels wide. Even colours stay as they are.
vec3 grain()
{
    return vec3((fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5) / 256.0);
}
