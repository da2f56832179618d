// Ground as its picture shows it: a slope is as much lighter than level ground as the sun and the sky make it.
uniform vec4 _UpperLowSpecColor = vec4(0.56, 0.63, 0.72, 1);
uniform vec4 _LowerLowSpecColor = vec4(0.37, 0.33, 0.32, 1);
uniform int _CullMode = 0;

#ifdef VERTEX
out vec3 seen;

vec3 lightOn(vec3 facing)
{
    return mix(_LowerLowSpecColor.rgb, _UpperLowSpecColor.rgb, facing.y * 0.5 + 0.5) + sunColor * max(dot(facing, sunDirection), 0);
}

void main()
{
    vec3 facing = normalize((vec4(normal, 0) * world).xyz);
    // Half as bright, so that there is room for the brightest.
    seen = color.rgb * lightOn(facing) / max(lightOn(vec3(0, 1, 0)), vec3(0.01)) * 0.5;
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
in vec3 seen;

void main()
{
    pixel = vec4(seen, 1);
}
#endif
