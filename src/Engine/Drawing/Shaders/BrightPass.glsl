// Keeps what is bright enough to glow.
#include "Picture"
uniform float _GlowThreshold = 1;
uniform float _GlowPreIntensity = 1;
uniform float _BloomIntensity = 0;

#ifndef VERTEX
void main()
{
    vec3 seen = texture(_MainTex, at).rgb;
    float bright = max(seen.r, max(seen.g, seen.b));
    float over = max(bright - _GlowThreshold * 0.75, 0) * 4;
    pixel = vec4(seen * (min(over, 1.0) * _GlowPreIntensity + _BloomIntensity), 1);
}
#endif
