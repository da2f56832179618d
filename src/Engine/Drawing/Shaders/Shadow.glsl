// Leaves only depth behind, as the sun sees it.
uniform int _CullMode = 0;

#ifdef VERTEX
void main()
{
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
void main()
{
}
#endif
