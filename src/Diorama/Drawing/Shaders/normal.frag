in vec3 worldNormal;
out vec4 result;

void main()
{
    result = vec4(normalize(worldNormal) * 0.5 + 0.5, 1);
}
