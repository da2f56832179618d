// Streaks away from the middle, stronger towards the edges.
#include "Picture"
uniform float _SampleDist = 1;
uniform float _SampleStrength = 2.2;

#ifndef VERTEX
void main()
{
    vec2 way = vec2(0.5) - at;
    float far = length(way);
    vec2 off = way / max(far, 0.0001) * (_SampleDist * 0.02);
    vec3 seen = texture(_MainTex, at).rgb;
    vec3 sum = seen;
    for (int i = 1; i <= 3; i++) sum += texture(_MainTex, at + off * i).rgb + texture(_MainTex, at - off * i).rgb;
    pixel = vec4(mix(seen, sum / 7, clamp(far * _SampleStrength, 0.0, 1.0)), 1);
}
#endif
