// The visible share of a pixel below the enclosing masks.
#ifdef MASK
uniform sampler2D maskMap;
uniform int isOutside;

float uncut()
{
    float cover = texelFetch(maskMap, ivec2(gl_FragCoord.xy), 0).a;
    return isOutside != 0 ? 1.0 - cover : cover;
}
#else
float uncut()
{
    return 1.0;
}
#endif
