/*
 * Holds one set of light, fog, noise and lightning values, which can be copied from another set or
 * mixed from two. SetParamInfo and SetBlending both end in Mix, which overwrites the fields in
 * place, so whoever holds the record sees the new values. A field left out of Mix would be neither
 * copied, reset nor blended.
 */
using System.Numerics;

namespace DynamicWeatherSystem;

/// <summary>What a weather makes of light and air.</summary>
[Authored]
public sealed partial class DyanmicWeatherParamInfo
{
    private static readonly Color s_grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Added to the light that lies on everything; −1 takes all of it away.</summary>
    public float m_highLightmapIntensity;
    public float m_lowLightmapIntensity;
    public Color m_skyColor = s_grey;
    public float m_skyFogHeight = 0.6f;
    public Color m_fogColor = s_grey;
    public Color m_lowSpecFogColor = s_grey;
    public Color m_deltaFogColor = s_grey;
    public float m_fogHeight;
    public float m_fogDensity;
    public float m_lowspecFogDensity;

    /// <summary>Up to here the air is clear.</summary>
    public float m_lowspecFogDistTweak = 40;
    public float m_rampParams;

    /// <summary>Seconds between two chances of lightning; 0 for none.</summary>
    public float m_thunderTime;
    public Color m_noiseColor = s_grey;
    public float m_noiseFactor;

    public DyanmicWeatherParamInfo() { }

    public DyanmicWeatherParamInfo(DyanmicWeatherParamInfo other) => SetParamInfo(other);

    /// <summary>
    /// The defaults stand only in the field initialisers, so a fresh record is made and copied.
    /// </summary>
    public void ResetParamInfo() => SetParamInfo(new DyanmicWeatherParamInfo());

    /// <summary>
    /// With the same record at both ends, a + (a - a) * 1 gives a, so the field list in Mix serves
    /// for copying too.
    /// </summary>
    public void SetParamInfo(DyanmicWeatherParamInfo other) => Mix(other, other, 1);

    /// <summary>Takes values between those of two others. Lightning is the second one's from the first moment on.</summary>
    public void SetBlending(float percent, DyanmicWeatherParamInfo source, DyanmicWeatherParamInfo dest) =>
        Mix(source, percent <= 0 ? source : dest, Math.Clamp(percent, 0, 1));

    /// <summary>
    /// Only the upper end is capped: from 10 to 20, a percent of 1.5 gives 20, but -0.5 gives 5.
    /// SetBlending clamps both ends before its values get here.
    /// </summary>
    public static float GetBlending(float percent, float a, float b) => a + (b - a) * MathF.Min(percent, 1);

    public static Vector2 GetBlending(float percent, Vector2 a, Vector2 b) => a + (b - a) * MathF.Min(percent, 1);

    public static Vector3 GetBlending(float percent, Vector3 a, Vector3 b) => a + (b - a) * MathF.Min(percent, 1);

    public static Color GetBlending(float percent, Color a, Color b)
    {
        var share = MathF.Min(percent, 1);
        return new Color(a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);
    }

    /// <summary>
    /// Each field is made only from the same field of the two inputs, so either of them may be this
    /// record itself.
    /// </summary>
    private void Mix(DyanmicWeatherParamInfo from, DyanmicWeatherParamInfo to, float share)
    {
        m_highLightmapIntensity = GetBlending(share, from.m_highLightmapIntensity, to.m_highLightmapIntensity);
        m_lowLightmapIntensity = GetBlending(share, from.m_lowLightmapIntensity, to.m_lowLightmapIntensity);
        m_skyColor = GetBlending(share, from.m_skyColor, to.m_skyColor);
        m_skyFogHeight = GetBlending(share, from.m_skyFogHeight, to.m_skyFogHeight);
        m_fogColor = GetBlending(share, from.m_fogColor, to.m_fogColor);
        m_lowSpecFogColor = GetBlending(share, from.m_lowSpecFogColor, to.m_lowSpecFogColor);
        m_deltaFogColor = GetBlending(share, from.m_deltaFogColor, to.m_deltaFogColor);
        m_fogHeight = GetBlending(share, from.m_fogHeight, to.m_fogHeight);
        m_fogDensity = GetBlending(share, from.m_fogDensity, to.m_fogDensity);
        m_lowspecFogDensity = GetBlending(share, from.m_lowspecFogDensity, to.m_lowspecFogDensity);
        m_lowspecFogDistTweak = GetBlending(share, from.m_lowspecFogDistTweak, to.m_lowspecFogDistTweak);
        m_rampParams = GetBlending(share, from.m_rampParams, to.m_rampParams);
        // Not mixed, because 0 means no lightning: a tenth of the way from 0 to 10 would give 1
        // second, far more chances than either weather has.
        m_thunderTime = to.m_thunderTime;
        m_noiseColor = GetBlending(share, from.m_noiseColor, to.m_noiseColor);
        m_noiseFactor = GetBlending(share, from.m_noiseFactor, to.m_noiseFactor);
    }
}
