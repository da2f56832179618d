// What lies between a surface and the eye.
uniform vec4 _fogInfo = vec4(0, 0, 0, 0.004);
uniform vec4 _fogColor_lowSpec = vec4(0.72, 0.8, 0.86, 1);
uniform float _fotDistTweak_lowSpec = 40;
uniform float _FinalColorDarkeness = 0;

float fogAt(vec3 place)
{
    return air * (1 - exp(-_fogInfo.w * max(distance(place, eye) - _fotDistTweak_lowSpec, 0)));
}

vec3 inAir(vec3 seen, float fog)
{
    return mix(seen, _fogColor_lowSpec.rgb, fog) * (1 - _FinalColorDarkeness);
}

// For what is lit: bright light bends towards white instead of breaking off.
vec3 softened(vec3 seen)
{
    seen = min(seen, 2.0);
    return seen * (1.12 - seen * 0.28);
}

vec3 throughAir(vec3 seen, float fog)
{
    return inAir(softened(seen), fog);
}
