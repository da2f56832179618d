namespace Game;

/// <summary>Which collision layers show their colliders while debugging, and in which colours.</summary>
public static class ColliderGizmo
{
    /// <summary>The layers that are drawn, a bit for each.</summary>
    public static int _layerMask;

    public static bool _showGizmo;

    /// <summary>A colour for each of the 32 layers, all half transparent.</summary>
    public static readonly Color[] _layerColor = [.. new[]
    {
        "d6a090", "fe3b1e", "a12c32", "fa2f7a", "fb9fda", "e61cf7", "992f7c", "47011f", "051155", "4f02ec", "2d69cb", "00a6ee", "6febff",
        "08a29a", "2a666a", "063619", "000000", "4a4957", "8e7ba4", "0000ff", "ffffff", "acbe9c", "827c70", "ff0000", "00ff00", "f7aa30",
        "f4ea5c", "9b9500", "ffff00", "ff00ff", "00ffff", "08fdcc",
    }.Select(hex => Color.TryParse(hex + "80", out var color) ? color : Color.White)];

    public static void AddLayer(int layer) => _layerMask |= 1 << layer;

    public static void RemoveLayer(int layer) => _layerMask &= ~(1 << layer);

    public static void SetLayer(int layer, bool enable)
    {
        if (enable) AddLayer(layer);
        else RemoveLayer(layer);
    }

    public static bool HasLayer(int layer) => (_layerMask & 1 << layer) != 0;
}
