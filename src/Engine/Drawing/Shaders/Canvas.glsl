// Flat graphics of the user interface.
uniform sampler2D _MainTex;
uniform vec4 _MainTex_Tiling;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;
uniform int _DepthTest = 0;

#ifdef VERTEX
out vec2 at;
out vec4 tint;

void main()
{
    at = uv * _MainTex_Tiling.xy + _MainTex_Tiling.zw;
    tint = color * _TintColor;
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
in vec2 at;
in vec4 tint;

void main()
{
    pixel = texture(_MainTex, at) * tint;
}
#endif
