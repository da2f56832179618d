// The mean of four places around each pixel; the offset counts in pixels.
#include "Picture"
uniform vec4 _BlurOffset = vec4(0.5, 0.5, 0, 0);

#ifndef VERTEX
void main()
{
    vec2 off = _BlurOffset.xy / vec2(textureSize(_MainTex, 0));
    vec3 sum = texture(_MainTex, at + off).rgb + texture(_MainTex, at - off).rgb;
    off.y = -off.y;
    sum += texture(_MainTex, at + off).rgb + texture(_MainTex, at - off).rgb;
    pixel = vec4(sum * 0.25, 1);
}
#endif
