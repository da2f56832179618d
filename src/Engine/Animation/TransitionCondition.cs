using System.Globalization;
using Maths;

namespace Engine;

/// <summary>One test of a parameter: "Run", "!Run", "RunSpeed>0.6", "Index=2".</summary>
public readonly record struct TransitionCondition(string Parameter, Comparison Comparison, float Value = 0)
{
    // Longer signs first, so that "!=" is not read as "=".
    private static readonly (string Sign, Comparison Comparison)[] s_signs =
        [("!=", Comparison.NotEqual), ("=", Comparison.Equal), (">", Comparison.Above), ("<", Comparison.Below)];

    internal int ParameterHash { get; } = TextHash.Of(Parameter);

    /// <summary>Reads tests that are joined by commas and must all hold.</summary>
    /// <exception cref="FormatException">A test compares with something that is no number.</exception>
    public static TransitionCondition[] ParseAll(string text) =>
        [.. text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(Parse)];

    private static TransitionCondition Parse(string text)
    {
        foreach (var (sign, comparison) in s_signs)
        {
            var at = text.IndexOf(sign, StringComparison.Ordinal);
            if (at <= 0) continue;
            var value = text[(at + sign.Length)..];
            if (!float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
                throw new FormatException($"\"{text}\" compares with \"{value}\", which is no number.");
            return new TransitionCondition(text[..at].TrimEnd(), comparison, number);
        }
        return text.StartsWith('!')
            ? new TransitionCondition(text[1..].TrimStart(), Comparison.NotSet)
            : new TransitionCondition(text, Comparison.Set);
    }

    internal bool Holds(float value) => Comparison switch
    {
        Comparison.Set => value != 0,
        Comparison.NotSet => value == 0,
        Comparison.Above => value > Value,
        Comparison.Below => value < Value,
        Comparison.Equal => value == Value,
        _ => value != Value,
    };
}
