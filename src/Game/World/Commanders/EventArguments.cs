using System.Globalization;
using System.Numerics;

namespace Game;

/// <summary>
/// Reads what an animation event gives with its name: values separated by commas, of which the last ones may be missing. A part that is
/// there but cannot be read is an error in the event, which then does nothing: <see cref="IsReadable"/> is false.
/// </summary>
internal ref struct EventArguments(string text)
{
    private readonly string[] _parts = text.Split(',');

    public bool IsReadable { get; private set; } = true;

    public readonly int Count => _parts.Length;

    public readonly string Text(int index) => index < _parts.Length ? _parts[index] : "";

    public float Float(int index, float missing)
    {
        if (index >= _parts.Length) return missing;
        IsReadable &= float.TryParse(_parts[index], CultureInfo.InvariantCulture, out var value);
        return value;
    }

    public int Int(int index, int missing)
    {
        if (index >= _parts.Length) return missing;
        IsReadable &= int.TryParse(_parts[index], CultureInfo.InvariantCulture, out var value);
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
    public readonly Vector3 Axis(int index) => Text(index) switch
    {
        ['z', ..] => Vector3.UnitZ,
        ['x', ..] => Vector3.UnitX,
        _ => Vector3.UnitY,
    };
}
