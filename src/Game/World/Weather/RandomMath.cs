namespace DynamicWeatherSystem;

/// <summary>Chance for what every player sees in his own way, so that it changes nothing that the game draws.</summary>
public static class RandomMath
{
    private static readonly Random s_random = new((int)DB.RecordHost.Now().Ticks);

    public static int GetRandomInt(int max) => s_random.Next(max);

    public static int GetRandomInt(int min, int max) => s_random.Next(min, max);

    public static double GetRandomDouble(double max) => GetRandomDouble(0, max);

    public static double GetRandomDouble(double min, double max) => (max - min) * s_random.NextDouble() + min;

    public static string GetRandomString(int length, bool lowerCase)
    {
        var letters = string.Create(length, 0, static (span, _) =>
        {
            foreach (ref var letter in span) letter = (char)('A' + s_random.Next(26));
        });
        return lowerCase ? letters.ToLowerInvariant() : letters;
    }
}
