// Bodies: skin and hair take the player's colours, hits flash, the dead dissolve. The opacity of a vertex colour says what it covers:
// above 0.9 the colour itself, above 0.6 skin, below that hair. A colour without opacity was never chosen and leaves both white.
#include "Surface"
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform vec4 _SkinColor = vec4(1, 1, 1, 1);
uniform float _SkinBright = 1;
uniform vec4 _HairColor = vec4(1, 1, 1, 1);
uniform float _DamageIntensity = 0;
uniform vec4 _BloodColor = vec4(0, 0, 0, 1);
uniform vec4 _RimColor = vec4(0, 0, 0, 0);
uniform float _LODBias = 0;
uniform float _Shrink = 0;
uniform float _CharacterLightIntensity = 1;
uniform float _CharacterAmbientIntensity = 1;
uniform vec4 _UserLightColor = vec4(1, 1, 1, 1);
uniform float _UserLightIntensity = 1;
uniform vec4 _UserLightDirection = vec4(0, 1, 0, 0); // to the light
uniform sampler2D _DissolveCutoutTex;
uniform vec4 _DissolveCutoutTex_Tiling;
uniform float _Dissolve = 0;
uniform vec4 _DissolveColor = vec4(1, 0, 0, 1);
uniform float _DissolveColorIntensity = 1;
uniform float _DissolveColorThickness = 0.1;
uniform int _BlendSrc = 1;
uniform int _BlendDst = 0;
uniform int _CullMode = 2;

// In the low quality all is worked out by corner, which is enough for bodies.
#if defined(LOW_DETAIL) && !defined(DISSOLVE_ON) && !defined(HAS_MainTex)
#define BY_CORNER
VARYING vec4 whole;
#endif

vec3 seen(vec3 surface)
{
    float rim = 1 - max(dot(facing, normalize(eye - place)), 0);
    float edge = rim * rim * rim;
    // Whoever many strike at flashes without a pause, and has to be seen all the same: his own colours grow brighter, and only his outline turns white.
    return lit(surface, sunReaches()) * (1 + _DamageIntensity * 0.5) + _RimColor.rgb * edge + _BloodColor.rgb * 0.3
        + vec3(1, 0.82, 0.74) * (_DamageIntensity * edge * 0.6);
}

#ifdef VERTEX
void main()
{
    placeSurface(position - normal * (_Shrink * 0.004));
    float covers = color.a;
    vec4 chosen = covers > 0.6 ? vec4(_SkinColor.rgb * _SkinBright, _SkinColor.a) : _HairColor;
    vec3 own = covers > 0.9 ? vec3(1) : mix(vec3(1), chosen.rgb, chosen.a);
    tint = vec4(color.rgb * own, 1) * _TintColor;
    skyLight *= _CharacterAmbientIntensity;
    sunLight *= _CharacterLightIntensity;
#ifdef USERLIGHT_ON
    sunLight = _UserLightColor.rgb * (_UserLightIntensity * max(dot(facing, normalize(_UserLightDirection.xyz)), 0));
    // The sun's shadows are no shadows of this light.
    shadowDepth = 0;
#endif
#if defined(BY_CORNER)
    whole = vec4(throughAir(seen(tint.rgb), fog), tint.a);
#endif
}
#elif defined(BY_CORNER)
void main()
{
    pixel = whole;
}
#else
void main()
{
    vec4 surface = tint;
#ifdef HAS_MainTex
    surface *= texture(_MainTex, at, _LODBias);
#endif
    vec3 body = seen(surface.rgb);
#ifdef DISSOLVE_ON
    float left = texture(_DissolveCutoutTex, at * _DissolveCutoutTex_Tiling.xy).r - _Dissolve;
    if (left < 0) discard;
    float burning = (1 - smoothstep(0.0, max(_DissolveColorThickness, 0.001), left)) * step(0.001, _Dissolve);
#ifdef DISSOLVE_COLOR_BLEND_MULTIPLY
    body *= mix(vec3(1), _DissolveColor.rgb * _DissolveColorIntensity, burning);
#else
    body += _DissolveColor.rgb * (_DissolveColorIntensity * burning);
#endif
#endif
    pixel = vec4(throughAir(body, fog), surface.a);
}
#endif
