namespace Extensions;

public static class ArrayExtensions
{
    /// <summary>Stores a value in every place; a missing array is left alone.</summary>
    public static void Init<T>(this T[]? array, T defaultVaue) => array.AsSpan().Fill(defaultVaue);
}
