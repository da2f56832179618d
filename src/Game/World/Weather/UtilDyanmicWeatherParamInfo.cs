/*
 * Gives HandOver a look for a weather that has no entry in the scene. Each call builds a new
 * record, so Snowy can change what Foggy returned without touching other weathers. Rain and snow
 * share the fog recipe, while None and unlisted values get a record with its defaults.
 */
namespace DynamicWeatherSystem;

/// <summary>What each kind of weather is like where the scene says nothing of it.</summary>
public static class UtilDyanmicWeatherParamInfo
{
    public static DyanmicWeatherParamInfo MakeDyanmicWeatherParamInfo(WeatherParamsType type) => type switch
    {
        WeatherParamsType.Rain => Foggy(-0.7f, Color.FromBytes(136, 173, 223), new Color(0, 0, 0.7f, 0.7f), 0.65f, 0.4f, 0.3f, thunderTime: 1),
        WeatherParamsType.Snow => Snowy(),
        WeatherParamsType.Firefly => new DyanmicWeatherParamInfo { m_fogHeight = 30, m_rampParams = 0.2f },
        _ => new DyanmicWeatherParamInfo(),
    };

    private static DyanmicWeatherParamInfo Snowy()
    {
        var snow = Foggy(-0.6f, Color.FromBytes(199, 199, 199), new Color(0.8f, 0.8f, 0.8f, 0.8f), 0.8f, 0.6f, 0.2f, thunderTime: 0);
        (snow.m_noiseColor, snow.m_noiseFactor) = (Color.FromBytes(186, 226, 255), 0.45f);
        return snow;
    }

    /// <summary>
    /// One light value serves both lightmap fields, and one colour both fogs. A light of −0.7
    /// leaves the sun 1 − 0.7 = 0.3 of its strength in UpdateVariables.
    /// </summary>
    private static DyanmicWeatherParamInfo Foggy(float light, Color fog, Color delta, float density, float lowDensity, float ramp, float thunderTime) => new()
    {
        m_highLightmapIntensity = light,
        m_lowLightmapIntensity = light,
        m_fogColor = fog,
        m_lowSpecFogColor = fog,
        m_deltaFogColor = delta,
        m_fogHeight = 15,
        m_fogDensity = density,
        m_lowspecFogDensity = lowDensity,
        m_rampParams = ramp,
        m_thunderTime = thunderTime,
    };
}
