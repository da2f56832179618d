// Small lights and puffs. Without a texture they are soft dots.
#include "Air"
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1, 1, 1, 1);
uniform vec4 _MainColor = vec4(1, 1, 1, 1);
uniform float _Round = 1;
uniform float _FXGlobalIntensity = 1;
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 1;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec2 at;
out vec4 tint;

void main()
{
    vec4 place = vec4(position, 1) * world;
    at = uv;
    tint = color * _TintColor * _MainColor;
    tint.rgb *= _FXGlobalIntensity * (1 - _FinalColorDarkeness);
    tint.a *= 1 - fogAt(place.xyz);
    gl_Position = place * viewProjection;
}
#else
in vec2 at;
in vec4 tint;

void main()
{
    vec2 off = at * 2 - 1;
    float dot2 = max(1 - dot(off, off), 0);
    pixel = tint;
#ifdef HAS_MainTex
    pixel *= texture(_MainTex, at);
#endif
    pixel.a *= mix(1.0, dot2 * dot2, _Round);
}
#endif
