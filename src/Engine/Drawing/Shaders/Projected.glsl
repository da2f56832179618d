// A mark on the ground: rings and sectors that fill up, or a texture.
#include "Air"
uniform mat4 qx_Projector;
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1, 0.35, 0.2, 0.8);
uniform float _Fill = 1;
uniform float _Expand = 1;
uniform float _VisibleAngle = 360;
uniform int VISIBLE_ANGLE = 0;
uniform float _Ring = 1;
uniform float _Line = 0;
// How much of it is seen within its rim.
uniform float _Body = 1;
uniform int _Queue = 2400;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec3 box;
out vec3 facing;
out float fog;

void main()
{
    vec4 place = vec4(position, 1) * world;
    box = (place * qx_Projector).xyz;
    facing = (vec4(normal, 0) * world).xyz;
    fog = fogAt(place.xyz);
    gl_Position = place * viewProjection;
}
#else
in vec3 box;
in vec3 facing;
in float fog;

void main()
{
    if (max(abs(box.x), abs(box.y)) > 1 || abs(box.z - 0.5) > 0.5 || facing.y < 0.15) discard;
    vec4 mark = texture(_MainTex, box.xy * 0.5 + 0.5) * _TintColor;
    float far = length(box.xy);
    // The angle from straight ahead, as a share of half a turn.
    float turn = abs(atan(box.x, -box.y)) / 3.14159265;
    float sector = min(_Expand, VISIBLE_ANGLE != 0 ? _VisibleAngle / 360 : 1.0);
    float inside = step(far, 1.0) * step(turn, sector);
    // How near the rim, or the two sides of what is no whole circle.
    float edge = max(smoothstep(0.93, 0.95, far), step(sector, 0.99) * (1 - smoothstep(0.05, 0.07, (sector - turn) * 3.14159265 * far)));
    if (_Line > 0)
    {
        // It fills from where it begins to its far end.
        far = 0.5 - box.y * 0.5;
        inside = 1;
        edge = max(smoothstep(0.86, 0.9, abs(box.x)), smoothstep(0.965, 0.975, abs(box.y)));
    }
    mark.a *= mix(1.0, inside * mix((0.28 + 0.3 * step(far, _Fill)) * _Body, 1.0, edge), _Ring);
    pixel = vec4(throughAir(mark.rgb, fog), mark.a);
}
#endif
