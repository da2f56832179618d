// Light on a surface. Sun and sky are worked out for each corner, shadows and lanterns for each pixel.
#include "Air"
uniform vec4 _UpperLowSpecColor = vec4(0.56, 0.63, 0.72, 1);
uniform vec4 _LowerLowSpecColor = vec4(0.37, 0.33, 0.32, 1);
// The third number says how much of the sun still shines through what moves.
uniform vec4 _AmbientInfo = vec4(1, 1, 0.25, 0.6);

#ifdef VERTEX
#define VARYING out
#else
#define VARYING in
#endif

VARYING vec3 place;
VARYING vec3 facing;
VARYING vec2 at;
VARYING vec4 tint;
VARYING float shine;
VARYING vec3 skyLight;
VARYING vec3 sunLight;
VARYING vec3 shadowPlace;
VARYING float fog;

#ifndef NO_DETAIL
vec3 lanterns()
{
    vec3 sum = vec3(0);
    for (int i = 0; i < lightCount; i++)
    {
        vec3 way = lightPlaces[i].xyz - place;
        float squared = dot(way, way);
        float near = max(1 - squared * lightPlaces[i].w, 0);
        // Half of the light wraps around, which keeps low-poly faces soft.
        sum += lightColors[i].rgb * (near * near * (dot(facing, way) * inversesqrt(squared + 0.0001) * 0.5 + 0.5));
    }
    return sum;
}
#endif

#ifdef VERTEX
void placeSurface(vec3 local)
{
    place = (vec4(local, 1) * world).xyz;
    facing = normalize((vec4(normal, 0) * world).xyz);
    at = uv;
    // An opacity just below one marks what shines by itself: lamps, and windows with somebody behind them.
    shine = color.a > 0.9 ? min((1 - color.a) * 12.75, 1) : 0.0;
    tint = vec4(color.rgb, color.a > 0.9 ? 1.0 : color.a);
    skyLight = mix(_LowerLowSpecColor.rgb, _UpperLowSpecColor.rgb, facing.y * 0.5 + 0.5);
#ifdef LOW_DETAIL
#ifndef NO_DETAIL
    skyLight += lanterns();
#endif
#endif
    sunLight = sunColor * max(dot(facing, sunDirection), 0);
    shadowPlace = (vec4(place + facing * 0.04, 1) * shadowMatrix).xyz;
    fog = fogAt(place);
    gl_Position = vec4(place, 1) * viewProjection;
}
#else
float sunReaches()
{
    vec3 inside = step(abs(shadowPlace - 0.5), vec3(0.5));
    float reached = 1;
    // A loop, since drivers without a graphics card would work out both ways of a condition.
    for (float look = shadowStrength * inside.x * inside.y * inside.z; look > 0; look--)
    {
#ifdef LOW_DETAIL
        reached = 1 - (1 - _AmbientInfo.z) * step(texture(shadowMap, shadowPlace.xy).r, shadowPlace.z - 0.0008);
#else
        // Three samples around the place take the steps out of the edge.
        vec3 depths = vec3(
            texture(shadowMap, shadowPlace.xy + shadowTexel * vec2(0.5, 0.25)).r,
            texture(shadowMap, shadowPlace.xy + shadowTexel * vec2(-0.5, 0.35)).r,
            texture(shadowMap, shadowPlace.xy + shadowTexel * vec2(0, -0.6)).r);
        reached = 1 - (1 - _AmbientInfo.z) * dot(step(depths, vec3(shadowPlace.z - 0.0008)), vec3(1.0 / 3));
#endif
    }
    return reached;
}

vec3 lit(vec3 surface)
{
#ifdef LOW_DETAIL
    vec3 light = skyLight;
#else
    vec3 light = skyLight + lanterns();
#endif
#ifdef NO_DETAIL
    light += sunLight;
#else
    light += sunLight * sunReaches();
#endif
    return surface * max(light, vec3(shine * 1.15));
}
#endif
