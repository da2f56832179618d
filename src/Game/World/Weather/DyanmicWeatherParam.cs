namespace DynamicWeatherSystem;

/// <summary>Leads from one weather's light and air to another's.</summary>
public sealed class DyanmicWeatherParam : BaseBlender
{
    public const int WEATHER_BLENDING_IDX = 1;

    // Records of its own, since what a blend begins with may be what the last one has made.
    private readonly DyanmicWeatherParamInfo m_blendSource = new();
    private readonly DyanmicWeatherParamInfo m_blendDest = new();

    public DyanmicWeatherParam() { }

    public DyanmicWeatherParam(DyanmicWeatherParamInfo source, DyanmicWeatherParamInfo dest, float duration) => SetDyanmicWeatherBlend(source, dest, duration);

    /// <summary>What holds now; the same record all the time.</summary>
    public DyanmicWeatherParamInfo BlendingValue { get; } = new();

    public void SetDyanmicWeatherBlend(DyanmicWeatherParamInfo source, DyanmicWeatherParamInfo dest, float duration)
    {
        m_blendSource.SetParamInfo(source);
        m_blendDest.SetParamInfo(dest);
        BlendingValue.SetParamInfo(source);
        RegisterBlendInfo(WEATHER_BLENDING_IDX, true, 0, duration);
    }

    public bool IsBlending() => IsBlending(WEATHER_BLENDING_IDX);

    public float GetPercent() => GetPercent(WEATHER_BLENDING_IDX);

    public void UpdateWeather(float delta, float percent) => BlendingValue.SetBlending(percent, m_blendSource, m_blendDest);

    protected override void OnUpdate(int blendIDX, float delta, float percent)
    {
        if (blendIDX == WEATHER_BLENDING_IDX) UpdateWeather(delta, percent);
    }
}
