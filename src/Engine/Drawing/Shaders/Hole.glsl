// A graphic with a round hole, as a curtain around what matters.
uniform sampler2D _MainTex;
uniform float _HoleCenterX = 0.5;
uniform float _HoleCenterY = 0.5;
uniform float _HoleRadius = 0.2;
uniform vec4 _HoleColor = vec4(1, 1, 1, 0.2);
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;
uniform int _DepthTest = 0;

#ifdef VERTEX
out vec2 at;
out vec4 tint;

void main()
{
    at = uv;
    tint = color;
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
in vec2 at;
in vec4 tint;

void main()
{
    // Round on the screen, whatever the shape of the graphic.
    vec2 off = vec2(at.x, 1 - at.y) - vec2(_HoleCenterX, _HoleCenterY);
    off.x *= length(dFdx(at) ) > 0 ? length(dFdy(at)) / length(dFdx(at)) : 1;
    float outside = smoothstep(_HoleRadius - 0.004, _HoleRadius + 0.004, length(off));
    pixel = mix(_HoleColor, texture(_MainTex, at) * tint, outside);
}
#endif
