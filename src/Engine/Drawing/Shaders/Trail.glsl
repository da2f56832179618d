// What a blade leaves in the air: brightest near its tip, the colour of the corners around that.
#include "Air"
uniform vec4 _CoreColor = vec4(1, 1, 1, 1);
uniform float _CorePlace = 0.8;
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out float across;
out vec4 tint;

void main()
{
    vec4 place = vec4(position, 1) * world;
    across = uv.y;
    tint = color;
    tint.a *= 1 - fogAt(place.xyz);
    gl_Position = place * viewProjection;
}
#else
in float across;
in vec4 tint;

void main()
{
    float near = across < _CorePlace ? across / _CorePlace : (1 - across) / (1 - _CorePlace);
    pixel = vec4(mix(tint.rgb, _CoreColor.rgb, near * near * near), tint.a * min(near * 2.5, 1));
}
#endif
