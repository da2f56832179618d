// The soft shadows of bodies on the ground, drawn out away from the sun. All corners of one lie in its middle: the first number of the texture's
// place tells the radius, below zero on one side, the second which end it is.
#include "Air"
uniform int _Queue = 2600;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec2 at;
out float end;
out float strength;

void main()
{
    vec2 push = -sunDirection.xz / max(sunDirection.y, 0.4);
    vec2 along = dot(push, push) > 0.01 ? normalize(push) : vec2(0, 1);
    end = 1 + 1.3 * length(push);
    at = vec2(sign(uv.x), mix(-1.0, end, uv.y));
    vec2 off = vec2(-along.y, along.x) * at.x + along * at.y;
    vec3 place = position + vec3(off.x, 0, off.y) * abs(uv.x);
    strength = 0.6 * (1 - fogAt(place)) * (1 - _FinalColorDarkeness);
    gl_Position = vec4(place, 1) * viewProjection;
    // Stones and steps that rise a little out of the ground do not cut it.
    vec4 nearer = vec4(place + normalize(eye - place) * 0.2, 1) * viewProjection;
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
}
#else
in vec2 at;
in float end;
in float strength;

void main()
{
    vec2 off = vec2(at.x, min(at.y, 0.0));
    float far = max(at.y, 0.0) / end;
    pixel = vec4(0.05, 0.03, 0.12, strength * max(1 - dot(off, off), 0) * (1 - far * far));
}
#endif
