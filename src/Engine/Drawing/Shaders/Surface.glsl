// Light on a surface. Sun and sky are worked out for each corner, shadows and lanterns for each pixel; in the low quality lanterns, too,
// are worked out by corner.
#include "Air"
uniform vec4 _UpperLowSpecColor = vec4(0.56, 0.63, 0.72, 1);
uniform vec4 _LowerLowSpecColor = vec4(0.37, 0.33, 0.32, 1);
// The third number says how much of the sun still shines into a shadow.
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
VARYING float fog;

// What is the same all over a level square need not be worked out for each pixel. Nor is anything looked up there that corners can bring:
// drawing in software takes far longer for that.
#ifdef LEVEL_ON
#define EVEN flat
#else
#define EVEN
#endif
// In texels of the shadow map.
VARYING vec2 shadowPlace;
EVEN VARYING float shadowDepth;
flat VARYING vec2 shadowStep;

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
    // Where there are no shadows, everything lies above them.
    vec3 shadowed = (vec4(place + facing * 0.04, 1) * shadowMatrix).xyz;
    shadowPlace = shadowStrength > 0 ? shadowed.xy / shadowTexel - 0.5 : vec2(0);
    shadowDepth = shadowed.z * shadowStrength;
    shadowStep = shadowTexel;
    fog = fogAt(place);
    gl_Position = vec4(place, 1) * viewProjection;
}
#endif

#if !defined(GL_ARB_texture_gather)
vec4 textureGather(sampler2D map, vec2 corner)
{
    ivec2 texel = ivec2(corner * vec2(textureSize(map, 0)) + 0.5);
    return vec4(
        texelFetch(map, texel - ivec2(1, 0), 0).r, texelFetch(map, texel, 0).r,
        texelFetch(map, texel - ivec2(0, 1), 0).r, texelFetch(map, texel - ivec2(1, 1), 0).r);
}
#endif

// How much of the sun reaches the place, 0 to 1: the four texels around it, each by how near it is.
float sunReaches()
{
#ifdef OPEN_ON
    // Nothing stands between the sun and this ground.
    return 1.0;
#endif
#ifdef NO_DETAIL
    return 1.0;
#else
    vec2 texel = floor(shadowPlace);
    vec2 share = shadowPlace - texel;
    vec4 reached = step(vec4(shadowDepth), textureGather(shadowMap, (texel + 1) * shadowStep));
    return mix(mix(reached.w, reached.z, share.x), mix(reached.x, reached.y, share.x), share.y);
#endif
}

vec3 lit(vec3 surface, float reached)
{
    vec3 light = skyLight + sunLight * mix(_AmbientInfo.z, 1.0, reached);
#ifndef LOW_DETAIL
    light += lanterns();
#endif
    return surface * max(light, vec3(shine * 1.15));
}
