/*
 * Keeps the scene's own look in _orig, picks a wanted weather and writes the blended look back
 * into the component's fields, from which the rest of the class tells the shaders.
 * SaveOriginalInfo has to run before ResetWeatherInfo, which gives _orig to the DynamicWeather as
 * its start. From then on UpdateWeatehr runs each frame: it hands a changed wish over to the
 * DynamicWeather, copies the look while that blends, and counts towards the next chance of a
 * change. Without a DynamicWeather among the children no weather comes.
 */
using DynamicWeatherSystem;

namespace Game;

// Which weather it is. It comes and goes by chance, so that every player may have his own.
public sealed partial class UpdateEnvironment
{
    /// <summary>Holds for all shaders as long as it rains.</summary>
    internal const string RainKeyword = "WEATHER_RAIN";
    private const float UsualDuration = 10, MostDelay = 30, AtOnce = 0.01f;

    private static readonly PropertyId s_tint = "_Tint", s_haze = "_FogHeight";

    /// <summary>Any weather may come, not only the first of the scene's.</summary>
    public bool enableRandomWeather;

    /// <summary>Seconds between two chances of a change; 0 for none.</summary>
    public float weatherExchangeInterval = 30;

    /// <summary>The weather that is wanted.</summary>
    public WeatherParamsType curWeatherType;
    public List<DyanmicWeatherParamInfoEntry> weatherParamInfoEntrys = [];

    private readonly DyanmicWeatherParamInfo _orig = new();
    /// <summary>
    /// The weather last handed over. While it differs from curWeatherType a change is waiting, and
    /// HandOver makes them equal again, so each change is handed over once.
    /// </summary>
    private WeatherParamsType _preWeatherType;
    private DynamicWeather? dynamicWeather;
    private Material? _currentSkyMaterial;
    private float _weatherExchangeDuration = 30;
    private float _weatherExchangeTime;

    /// <summary>What a weather is like here, and how long it takes to come.</summary>
    [Authored]
    public sealed partial class DyanmicWeatherParamInfoEntry
    {
        public WeatherParamsType key;
        public DyanmicWeatherParamInfo value = new();
        public float duration = UsualDuration;

        public DyanmicWeatherParamInfoEntry() { }

        public DyanmicWeatherParamInfoEntry(WeatherParamsType key, DyanmicWeatherParamInfo value) =>
            (this.key, this.value) = (key, new DyanmicWeatherParamInfo(value));
    }

    /// <summary>The scene's sky, as a copy that weather may colour.</summary>
    public Material? currentSkyMaterial
    {
        get
        {
            // The first reading also puts the copy in place of the scene's sky, so colours set on
            // it are seen and the shared material keeps its own. Without a live sky the answer is
            // null.
            if (!_currentSkyMaterial && Sky.Material.Live() is { } sky) Sky.Material = _currentSkyMaterial = new Material(sky);
            return _currentSkyMaterial.Live();
        }
    }

    /// <summary>Keeps how the scene is without weather.</summary>
    public void SaveOriginalInfo()
    {
        // TakeOver writes weather into the same fields that are read here, so this must run while
        // they hold the scene's own values; otherwise the weather would be kept as the original.
        _origLighting = Present;
        (_orig.m_highLightmapIntensity, _orig.m_lowLightmapIntensity) = (lightmapAddIntensity, lowLightmapAddIntensity);
        (_orig.m_fogColor, _orig.m_deltaFogColor, _orig.m_lowSpecFogColor) = (vfColGradBase, vfColGradDelta, lowSpecFogColor);
        (_orig.m_fogDensity, _orig.m_lowspecFogDensity, _orig.m_fogHeight) = (globalFogDensity, lowSpecFogDensity, atmosphereHeight);
        (_orig.m_lowspecFogDistTweak, _orig.m_rampParams) = (lowspecFogDistTweak, vfRampParams);
        if (currentSkyMaterial.Live() is not { } sky) return;
        if (sky.Has(s_tint)) _orig.m_skyColor = sky.GetColor(s_tint);
        if (sky.Has(s_haze)) _orig.m_skyFogHeight = sky.GetFloat(s_haze);
    }

    public void RestoreOriginalInfo()
    {
        Present = _origLighting;
        TakeOver(_orig);
    }

    public bool GetWeatherParamInfo(WeatherParamsType type, out DyanmicWeatherParamInfo? record, out float duration)
    {
        var entry = weatherParamInfoEntrys.Find(entry => entry.key == type);
        record = entry is null ? null : new DyanmicWeatherParamInfo(entry.value);
        // A weather without an entry still gets a usable duration, 10 seconds, beside the null
        // record.
        duration = entry?.duration ?? UsualDuration;
        return entry is not null;
    }

    public WeatherParamsType GetDefaultWeatherParamType() => weatherParamInfoEntrys.FirstOrDefault()?.key ?? WeatherParamsType.None;

    public float GetDefaultWeatherBlendedDuration() => weatherParamInfoEntrys.FirstOrDefault()?.duration ?? UsualDuration;

    public void ResetWeatherInfo()
    {
        if (!dynamicWeather) dynamicWeather = GetComponentInChildren<DynamicWeather>();
        if (!dynamicWeather) return;
        dynamicWeather.m_paramInfo.SetParamInfo(_orig);
        UpdateWeatherInfo(WeatherParamsType.None, true);
    }

    /// <param name="hasTableSetting">The first chance of a change comes sooner.</param>
    public void UpdateWeatherInfo(WeatherParamsType type, bool hasTableSetting)
    {
        // The two types are made to differ so that the next frame hands the weather over. Going
        // from Rain to None leaves Rain here, which lets HandOver switch the rain keyword off;
        // from None to None nothing is pending.
        _preWeatherType = type == WeatherParamsType.None ? curWeatherType : WeatherParamsType.None;
        curWeatherType = type;
        _weatherExchangeTime = 0;
        // With an interval of 30 the first chance comes after 7.5 to 15 seconds instead of 30.
        _weatherExchangeDuration = hasTableSetting && weatherExchangeInterval > 0
            ? (float)RandomMath.GetRandomDouble(weatherExchangeInterval * 0.25, weatherExchangeInterval * 0.5)
            : weatherExchangeInterval;
    }

    /// <summary>Ends the weather at once, also one that is about to go.</summary>
    public void ClearUp()
    {
        UpdateWeatherInfo(WeatherParamsType.None, false);
        if (!dynamicWeather) return;
        // The short duration counts because the type is None by now; for any other type HandOver
        // would replace it.
        HandOver(dynamicWeather, AtOnce);
        TakeOver(_orig);
    }

    private void UpdateWeatehr(float delta)
    {
        if (!dynamicWeather) return;
        dynamicWeather.SetPositionInfo(new System.Numerics.Vector3(float.MaxValue), groundLevel);
        // This duration matters only for the way back to None: the scene clears as slowly as its
        // first weather comes.
        if (curWeatherType != _preWeatherType) HandOver(dynamicWeather, GetDefaultWeatherBlendedDuration());
        if (dynamicWeather.IsBlending()) TakeOver(dynamicWeather.m_paramInfo);
        if (_weatherExchangeDuration <= 0) return;
        _weatherExchangeTime += delta;
        if (_weatherExchangeTime >= _weatherExchangeDuration) TryChange();
    }

    private void HandOver(DynamicWeather weather, float duration)
    {
        var record = _orig;
        // The scene's own entry goes before the built-in look. Either way the out argument
        // overwrites the duration that the caller gave, with the entry's or with the usual 10
        // seconds.
        if (curWeatherType != WeatherParamsType.None)
            record = GetWeatherParamInfo(curWeatherType, out var own, out duration) ? own! : UtilDyanmicWeatherParamInfo.MakeDyanmicWeatherParamInfo(curWeatherType);
        if (curWeatherType == WeatherParamsType.Rain) ShaderGlobals.SetKeyword(RainKeyword, true);
        else if (_preWeatherType == WeatherParamsType.Rain) ShaderGlobals.SetKeyword(RainKeyword, false);
        weather.SetWeatherParam(curWeatherType, record, duration);
        _preWeatherType = curWeatherType;
    }

    /// <summary>
    /// Writes fields and the sky only. Fog reaches the shaders in OnLateFrame, while the lightmap
    /// values wait for the next OnFrame, which sees that Present differs from what was applied.
    /// </summary>
    private void TakeOver(DyanmicWeatherParamInfo record)
    {
        (lightmapAddIntensity, lowLightmapAddIntensity) = (record.m_highLightmapIntensity, record.m_lowLightmapIntensity);
        (globalFogDensity, lowSpecFogDensity, atmosphereHeight) = (record.m_fogDensity, record.m_lowspecFogDensity, record.m_fogHeight);
        (vfRampParams, lowspecFogDistTweak) = (record.m_rampParams, record.m_lowspecFogDistTweak);
        (vfColGradBase, vfColGradDelta, lowSpecFogColor) = (record.m_fogColor, record.m_deltaFogColor, record.m_lowSpecFogColor);
        if (currentSkyMaterial.Live() is not { } sky) return;
        if (sky.Has(s_tint)) sky.Set(s_tint, record.m_skyColor);
        if (sky.Has(s_haze)) sky.Set(s_haze, record.m_skyFogHeight);
    }

    private void TryChange()
    {
        // The wait is drawn anew whether or not the weather changes: with an interval of 30 it
        // lasts 30 to 60 seconds.
        _weatherExchangeTime = 0;
        _weatherExchangeDuration = weatherExchangeInterval + (float)RandomMath.GetRandomDouble(MostDelay);
        // Only a 0 out of 0 to 3 goes on, so one chance in four brings a change.
        if (RandomMath.GetRandomInt(4) != 0) return;
        // A weather always gives way to None first, so two kinds never follow each other directly
        // here. The random pick may also be None, and then nothing changes.
        if (curWeatherType != WeatherParamsType.None) curWeatherType = WeatherParamsType.None;
        else if (enableRandomWeather) curWeatherType = (WeatherParamsType)RandomMath.GetRandomInt((int)WeatherParamsType.Count);
        else curWeatherType = GetDefaultWeatherParamType();
    }
}
