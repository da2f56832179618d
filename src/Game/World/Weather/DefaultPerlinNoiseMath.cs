/*
 * Gives callers one shared noise generator, built once from three fixed numbers.
 */
namespace DynamicWeatherSystem;

public static class DefaultPerlinNoiseMath
{
    public static PerlinNoiseMath Instance { get; } = new(19379, 819233, 1266122899);
}
