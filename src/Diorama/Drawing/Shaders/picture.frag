#include gleam.glsl
#include cut.glsl
#include grain.glsl

uniform sampler2D picture;

in vec2 spot;
in vec4 color;
flat in vec4 state;
out vec4 result;

void main()
{
    vec4 texel = texture(picture, spot);
    texel.rgb = mix(texel.rgb, vec3(dot(texel.rgb, vec3(0.3, 0.59, 0.11))), state.x);
    texel.rgb = min(texel.rgb * (1.0 + state.y), texel.aaa);
    if (state.z > 0.0)
        texel.rgb += (texel.a - texel.rgb) * gleamAt(gl_FragCoord.xy);
    result = texel * color * uncut();
#ifdef FINE
    result.rgb += grain();
#endif
}
