namespace Game;

public static partial class MyExtensions
{
    /// <summary>0 for what is no whole number.</summary>
    public static int toInt(this string? self) => int.TryParse(self, out var value) ? value : 0;

    /// <summary>0 for what is no number.</summary>
    public static float toFloat(this string? self) => float.TryParse(self, out var value) ? value : 0;

    /// <summary>The value of a name, whatever its case.</summary>
    public static T toEnum<T>(this string self) where T : struct, Enum => Enum.Parse<T>(self, ignoreCase: true);

    /// <summary>How many texts come before the first empty one.</summary>
    public static int GetValidLength(this string[] self)
    {
        var end = Array.FindIndex(self, string.IsNullOrEmpty);
        return end < 0 ? self.Length : end;
    }

    /// <summary>How many numbers come before the first −1.</summary>
    public static int GetValidLength(this List<float> self)
    {
        var end = self.IndexOf(-1);
        return end < 0 ? self.Count : end;
    }
}
