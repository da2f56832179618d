// The common surface: texture, vertex colour and tint in the light of the scene.
#include "Surface"
uniform sampler2D _MainTex;
uniform vec4 _MainTex_Tiling;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform vec4 _GlowColor = vec4(0, 0, 0, 0);
uniform float _Alpha = 1;
uniform int _BlendSrc = 1;
uniform int _BlendDst = 0;
uniform int _CullMode = 2;

#ifdef VERTEX
void main()
{
    placeSurface(position);
    at = uv * _MainTex_Tiling.xy + _MainTex_Tiling.zw;
}
#else
void main()
{
    vec4 surface = texture(_MainTex, at) * tint * _TintColor;
    pixel = vec4(throughAir(lit(surface.rgb) + _GlowColor.rgb, fog), surface.a * _Alpha);
}
#endif
