// The share of a pixel that the masks around leave.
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
