// Shows its colours as they are, whatever the light.
#include "Air"
uniform sampler2D _MainTex;
uniform vec4 _MainTex_Tiling;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec2 at;
out vec4 tint;
out float fog;

void main()
{
    vec4 place = vec4(position, 1) * world;
    at = uv * _MainTex_Tiling.xy + _MainTex_Tiling.zw;
    tint = color * _TintColor;
    fog = fogAt(place.xyz);
    gl_Position = place * viewProjection;
}
#else
in vec2 at;
in vec4 tint;
in float fog;

void main()
{
    vec4 surface = texture(_MainTex, at) * tint;
    pixel = vec4(inAir(surface.rgb, fog), surface.a);
}
#endif
