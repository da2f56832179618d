// The finished picture: glow, exposure, grading. A grading table is a strip of squares, red to the right and green downwards in each,
// blue from square to square.
#include "Picture"
uniform sampler2D _BlurTex;
uniform sampler2D _ColorGradingLUT1;
uniform sampler2D _ColorGradingLUT2;
uniform float _ColorGradingLUTLerpValue = 0;
uniform float _ColorGradingIntensity = 1;
uniform float _GlowIntensity = 0;
uniform float _OutputIntensity = 1;
uniform float _Exposure = 1;
uniform vec4 _distortIntensity = vec4(0, 1, 0, 0);
uniform float _GrayScaleIntensity = 1;

#ifndef VERTEX
vec3 graded(sampler2D table, vec3 seen)
{
    float side = float(textureSize(table, 0).y);
    float blue = seen.b * (side - 1);
    vec2 inside = (seen.rg * (side - 1) + 0.5) / side;
    float square = floor(blue);
    vec3 low = texture(table, vec2((inside.x + square) / side, inside.y)).rgb;
    vec3 high = texture(table, vec2((inside.x + min(square + 1, side - 1)) / side, inside.y)).rgb;
    return mix(low, high, blue - square);
}

void main()
{
    vec2 from = at;
    if (_distortIntensity.x != 0)
    {
        vec2 off = at * 2 - 1;
        from = off * (1 + _distortIntensity.x * 0.5 * dot(off, off)) * _distortIntensity.y * 0.5 + 0.5;
    }
    vec3 seen = texture(_MainTex, from).rgb * _OutputIntensity;
    if (_GlowIntensity != 0) seen += texture(_BlurTex, from).rgb * _GlowIntensity;
    seen *= _Exposure;
#ifdef UNREAL_TONEMAP_ON
    seen = seen / (seen + 0.155) * 1.019;
#endif
    seen = clamp(seen, 0.0, 1.0);
#ifdef COLOR_GRADING_1TEX
    seen = mix(seen, graded(_ColorGradingLUT1, seen), _ColorGradingIntensity);
#endif
#ifdef COLOR_GRADING_2TEX
    vec3 between = mix(graded(_ColorGradingLUT1, seen), graded(_ColorGradingLUT2, seen), _ColorGradingLUTLerpValue);
    seen = mix(seen, between, _ColorGradingIntensity);
#endif
#ifdef GRAYSCALE_ON
    seen = mix(seen, vec3(dot(seen, vec3(0.299, 0.587, 0.114))), _GrayScaleIntensity);
#endif
    pixel = vec4(seen, 1);
}
#endif
