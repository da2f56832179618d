// A picture that covers the whole target.
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform int _BlendSrc = 1;
uniform int _BlendDst = 0;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;
uniform int _DepthTest = 0;

#ifdef VERTEX
out vec2 at;

void main()
{
    at = uv;
    gl_Position = vec4(position, 1) * viewProjection;
}
#else
in vec2 at;
#endif
