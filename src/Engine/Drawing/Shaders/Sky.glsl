// Fills what nothing covers: haze at the horizon, deeper colour above, a glow around the sun. All of it is worked out by corner.
#include "Air"
uniform vec4 _Tint = vec4(0.36, 0.58, 0.82, 1);
uniform float _FogHeight = 0.35;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;

#ifdef VERTEX
out vec3 seen;

void main()
{
    vec3 way = (vec4(position.xy, 1, 1) * world).xyz;
    gl_Position = vec4(position.xy, 0.99999, 1);
    if (position.z > 0)
    {
        // A corner of the sun's disc.
        vec3 aside = normalize(cross(sunDirection, vec3(0.1, 1, 0.2)) + vec3(0.00001));
        way = sunDirection + aside * position.x + cross(sunDirection, aside) * position.y;
        gl_Position = vec4(eye + way, 1) * viewProjection;
        gl_Position.z = gl_Position.w * 0.99999;
    }
    vec3 up = normalize(way);
    seen = mix(_fogColor_lowSpec.rgb, _Tint.rgb, smoothstep(0, max(_FogHeight, 0.01), up.y));
    seen += sunColor * (0.22 * pow(max(dot(up, sunDirection), 0), 24) + color.a);
    seen *= 1 - _FinalColorDarkeness;
}
#else
in vec3 seen;

void main()
{
    pixel = vec4(seen, 1);
}
#endif
