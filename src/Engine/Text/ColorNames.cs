using Maths;

namespace Engine.Text;

/// <summary>
/// The names that a program gives its colours. Templates, sprites and the tags of texts know them: "gold", or "gold/40" for 40 per cent
/// of it.
/// </summary>
public static class ColorNames
{
    private static readonly Dictionary<string, Color> s_colors = new(StringComparer.OrdinalIgnoreCase);

    private static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> s_lookup =
        s_colors.GetAlternateLookup<ReadOnlySpan<char>>();

    public static IReadOnlyDictionary<string, Color> All => s_colors;

    /// <summary>Names a colour, before anything is read that uses it.</summary>
    public static void Add(string name, Color color) => s_colors[name] = color;

    /// <summary>Reads a name, "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        if (text.StartsWith("#")) return Color.TryParse(text, out color);
        var slash = text.IndexOf('/');
        if (!s_lookup.TryGetValue(slash < 0 ? text : text[..slash], out color)) return false;
        if (slash < 0) return true;
        if (!int.TryParse(text[(slash + 1)..], out var share) || share is < 0 or > 100) return false;
        color = color.WithAlpha(color.A * share / 100);
        return true;
    }
}
