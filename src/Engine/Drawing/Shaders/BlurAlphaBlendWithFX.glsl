// Afterimages and ghosts: a body of light that is brightest at its edges.
#include "Air"
uniform sampler2D _BumpMap;
uniform vec4 _TintColor = vec4(0, 0, 0, 0);
uniform vec4 _FresnelColor = vec4(1, 1, 1, 1);
uniform float _FresnelIntensity = 1;
uniform float _Saturate = 0;
uniform float _Opacity = 1;
uniform float _Shrink = 0;
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 2;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec4 tint;

void main()
{
    vec4 place = vec4(position - normal * (_Shrink * 0.004), 1) * world;
    vec3 facing = normalize((vec4(normal, 0) * world).xyz);
    float rim = 1 - max(dot(facing, normalize(eye - place.xyz)), 0);
    float glow = rim * min(_FresnelIntensity, 4);
    vec3 seen = mix(_FresnelColor.rgb * (0.4 + glow), vec3(1), _Saturate * rim);
    tint = vec4(seen * (1 - _FinalColorDarkeness), clamp(0.15 + glow * 0.7, 0.0, 1.0) * _Opacity * (1 - fogAt(place.xyz)));
    gl_Position = place * viewProjection;
}
#else
in vec4 tint;

void main()
{
    pixel = tint;
}
#endif
