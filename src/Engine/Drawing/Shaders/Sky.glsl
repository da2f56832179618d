// Fills what nothing covers: haze at the horizon, deeper colour above, a glow around the sun.
#include "Air"
uniform vec4 _Tint = vec4(0.36, 0.58, 0.82, 1);
uniform float _FogHeight = 0.35;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec3 way;

void main()
{
    way = (vec4(position.xy, 1, 1) * world).xyz;
    gl_Position = vec4(position.xy, 0.99999, 1);
}
#else
in vec3 way;

void main()
{
    vec3 up = normalize(way);
    vec3 haze = _fogColor_lowSpec.rgb;
    vec3 seen = mix(haze, _Tint.rgb, smoothstep(0, max(_FogHeight, 0.01), up.y));
    float sun = max(dot(up, sunDirection), 0);
    seen += sunColor * (0.22 * pow(sun, 24) + smoothstep(0.9993, 0.9996, sun));
    pixel = vec4(seen * (1 - _FinalColorDarkeness), 1);
}
#endif
