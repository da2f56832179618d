using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>Finds the paint that a name stands for: what the user of a part says first, then the palette.</summary>
internal sealed class Colors(Palette palette, Colors? outer, Node user)
{
    /// <summary>The greys that the character shader tints.</summary>
    private static readonly Dictionary<string, Paint> s_tinted = new()
    {
        ["skin"] = new Paint(new Vector3(1), Skin: 1),
        ["blush"] = new Paint(new Vector3(1, 0.8f, 0.78f), Skin: 1),
        ["hair"] = new Paint(new Vector3(1), Hair: 1),
        ["hairDark"] = new Paint(new Vector3(0.72f), Hair: 1),
    };

    public Paint Find(Node node, string attribute, string fallback) => Find(node, node.Text(attribute, fallback));

    public void Finish() => user.Finish();

    private Paint Find(Node node, string name)
    {
        if (user.Has(name)) return outer == null ? FromPalette(user, user.Text(name)) : outer.Find(user, user.Text(name));
        if (outer != null) return outer.Find(node, name);
        return FromPalette(node, name);
    }

    private Paint FromPalette(Node node, string name)
    {
        if (palette.Find(name) is { } paint) return paint;
        return s_tinted.TryGetValue(name, out var tinted) ? tinted : throw node.Error($"The palette has no colour {name}.");
    }
}
