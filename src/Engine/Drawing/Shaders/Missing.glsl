// Stands in where a material or its shader is missing; meant to be seen.
uniform int _CullMode = 0;

#ifdef VERTEX
void main()
{
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
void main()
{
    pixel = vec4(1, 0, 1, 1);
}
#endif
