// A graphic whose masked part takes a colour; graphic and mask may lie in different atlases.
uniform sampler2D _MainTex;
uniform sampler2D _MaskTex;
uniform vec4 _parameter1 = vec4(1, 0, 1, 0);
uniform vec4 _parameter2 = vec4(1, 0, 1, 0);
uniform vec4 _DyeColor = vec4(1, 1, 1, 1);
uniform int _Queue = 3000;
uniform int _BlendSrc = 5;
uniform int _BlendDst = 10;
uniform int _CullMode = 0;
uniform int _DepthWrite = 0;
uniform int _DepthTest = 0;

#ifdef VERTEX
out vec2 at;
out vec2 maskAt;
out vec4 tint;

void main()
{
    // Offsets count from the bottom of the atlas, coordinates from its top.
    vec2 inside = vec2(uv.x, 1 - uv.y) * _parameter1.xz - _parameter1.yw;
    vec2 mask = inside * _parameter2.xz + _parameter2.yw;
    at = uv;
    maskAt = vec2(mask.x, 1 - mask.y);
    tint = color;
    gl_Position = vec4(position, 1) * world * viewProjection;
}
#else
in vec2 at;
in vec2 maskAt;
in vec4 tint;

void main()
{
    vec4 seen = texture(_MainTex, at);
    vec4 mask = texture(_MaskTex, maskAt);
    pixel = vec4(mix(seen.rgb, seen.rgb * _DyeColor.rgb, mask.r * mask.a), seen.a) * tint;
}
#endif
