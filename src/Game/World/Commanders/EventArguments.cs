using System.Globalization;
using System.Numerics;

namespace Game;

/// <summary>
/// Reads what an animation event gives with its name: values separated by commas, of which the last ones may be missing. A part that is
/// there but cannot be read is an error in the event, which then does nothing: <see cref="IsReadable"/> is false.
/// </summary>
internal ref struct EventArguments(string text)
{
    public bool IsReadable { get; private set; } = true;

    public readonly int Count => text.AsSpan().Count(',') + 1;

    public readonly string Text(int index) => Part(index).ToString();

    public float Float(int index, float missing)
    {
        if (index >= Count) return missing;
        IsReadable &= float.TryParse(Part(index), CultureInfo.InvariantCulture, out var value);
        return value;
    }

    public int Int(int index, int missing)
    {
        if (index >= Count) return missing;
        IsReadable &= int.TryParse(Part(index), CultureInfo.InvariantCulture, out var value);
        return value;
    }

    /// <summary>Six hexadecimal digits, or eight with the opacity.</summary>
    public readonly Color Color(int index, Color missing)
    {
        var digits = Text(index).Trim();
        return digits.Length switch
        {
            6 => Utility.HexToColor(digits),
            8 => Utility.HexToColorWithAlpha(digits),
            _ => missing,
        };
    }

    /// <summary>x, y or z; up for anything else.</summary>
    public readonly Vector3 Axis(int index) => Part(index) switch
    {
        ['z', ..] => Vector3.UnitZ,
        ['x', ..] => Vector3.UnitX,
        _ => Vector3.UnitY,
    };

    private readonly ReadOnlySpan<char> Part(int index)
    {
        foreach (var part in text.AsSpan().Split(','))
            if (index-- == 0) return text.AsSpan()[part];
        return default;
    }
}
