namespace DynamicWeatherSystem;

/// <summary>The kinds of weather.</summary>
public enum WeatherParamsType
{
    None = 0,
    Rain = 1,
    Snow = 2,
    Firefly = 3,

    /// <summary>How many there are.</summary>
    Count = 4,
}
