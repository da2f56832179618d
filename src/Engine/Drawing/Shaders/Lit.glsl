// The common surface: texture, vertex colour and tint in the light of the scene.
#include "Surface"
uniform sampler2D _MainTex;
uniform vec4 _MainTex_Tiling;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform vec4 _GlowColor = vec4(0, 0, 0, 0);
uniform float _Alpha = 1;
uniform sampler2D _SpecMap;
uniform vec4 _DyeColor = vec4(1, 1, 1, 1);
uniform float _CutOutRef = 0.5;
uniform int _BlendSrc = 1;
uniform int _BlendDst = 0;
uniform int _CullMode = 2;

#if defined(LOW_DETAIL) && !defined(DYE_COLOR_ON) && !defined(CUTOUT_ON) && !defined(HAS_Alpha)
#include "LitByCorner"
#elif defined(VERTEX)
void main()
{
    placeSurface(position);
    at = uv * _MainTex_Tiling.xy + _MainTex_Tiling.zw;
}
#else
void main()
{
    vec4 surface = tint * _TintColor;
#ifdef HAS_MainTex
    surface *= texture(_MainTex, at);
#endif
#ifdef DYE_COLOR_ON
    surface.rgb *= mix(vec3(1), _DyeColor.rgb, texture(_SpecMap, at).r);
#endif
#ifdef CUTOUT_ON
    if (surface.a < _CutOutRef) discard;
#endif
#ifdef HAS_Alpha
    // Walls before the player fade as a grid of holes, which needs no order.
    if (_Alpha < fract(dot(floor(gl_FragCoord.xy), vec2(0.5, 0.25)) + 0.125)) discard;
#endif
    pixel = vec4(throughAir(lit(surface.rgb, sunReaches()) + _GlowColor.rgb, fog), surface.a);
}
#endif
