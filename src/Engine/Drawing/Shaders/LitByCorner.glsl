// The common surface in the low quality: corners bring what is seen in the shade and what the sun adds, a pixel only chooses.
VARYING vec4 shaded;
EVEN VARYING vec3 sunny;
#if defined(HAS_MainTex) && !defined(CLEAR_ON)
// The picture comes with the pixel, and the air can only lie over both: how much is seen through it, and the air's own colour.
VARYING float clear;
VARYING vec3 haze;
#endif
#ifdef HAS_GlowColor
flat VARYING vec3 glow;
#endif

#ifdef VERTEX
vec3 seen(vec3 own, float reached)
{
#ifdef HAS_MainTex
    return lit(own, reached);
#else
    return throughAir(lit(own, reached) + _GlowColor.rgb, fog);
#endif
}

void main()
{
    placeSurface(position);
    at = uv * _MainTex_Tiling.xy + _MainTex_Tiling.zw;
    vec4 own = tint * _TintColor;
    shaded = vec4(seen(own.rgb, 0), own.a);
    sunny = seen(own.rgb, 1) - shaded.rgb;
#if defined(HAS_MainTex) && !defined(CLEAR_ON)
    haze = inAir(vec3(0), fog);
    clear = inAir(vec3(1), fog).r - haze.r;
#endif
#ifdef HAS_GlowColor
    glow = _GlowColor.rgb;
#endif
}
#else
void main()
{
    pixel = shaded + vec4(sunny * sunReaches(), 0);
#ifdef HAS_MainTex
    pixel *= texture(_MainTex, at);
#ifdef HAS_GlowColor
    pixel.rgb += glow;
#endif
    pixel.rgb = softened(pixel.rgb);
#ifndef CLEAR_ON
    // Of what is nearer nothing is lost in the air.
    pixel.rgb = pixel.rgb * clear + haze;
#endif
#endif
}
#endif
