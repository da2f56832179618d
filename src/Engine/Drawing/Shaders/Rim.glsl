// Light along the edges of a body, drawn over it.
#include "Air"
uniform vec4 _RimColor = vec4(1, 1, 1, 1);
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 1;
uniform int _CullMode = 2;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec4 tint;

void main()
{
    vec4 place = vec4(position, 1) * world;
    vec3 facing = normalize((vec4(normal, 0) * world).xyz);
    float rim = 1 - max(dot(facing, normalize(eye - place.xyz)), 0);
    tint = vec4(_RimColor.rgb * (1 - _FinalColorDarkeness), _RimColor.a * rim * rim * rim * (1 - fogAt(place.xyz)));
    gl_Position = place * viewProjection;
}
#else
in vec4 tint;

void main()
{
    pixel = tint;
}
#endif
