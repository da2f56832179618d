using System.Drawing;
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Puts each name on a map to that side of its icon where it covers least.</summary>
public sealed partial class ExpandMapNames : UIComponent
{
    /// <summary>The liked ones first.</summary>
    private static readonly Vector2[] s_sides =
        [new(0, -1), new(0, 1), new(1, 0), new(-1, 0), new(0.5f, -1), new(-0.5f, -1), new(0.5f, 1), new(-0.5f, 1), new(1, -1), new(-1, -1), new(1, 1), new(-1, 1)];

    /// <summary>A name can still make way for another, an icon cannot.</summary>
    private const float WeightOfIcons = 4;

    private readonly List<UIMinimapIcon> _icons = [];
    private readonly List<(RectangleF Area, TextGraphic? Name)> _taken = [];

    protected override void OnLateFrame()
    {
        _icons.Clear();
        _taken.Clear();
        Owner.GetComponentsInChildren(_icons);
        // Nor may a name lie under the player's own arrow.
        _icons.RemoveAll(static icon => icon.Type is not (UIMinimap.IconType.NPC or UIMinimap.IconType.Prop or UIMinimap.IconType.PC));
        foreach (var icon in _icons) _taken.Add((Around(icon.Rect.AnchoredPosition, icon.Rect.Size), null));
        // Whoever has more room makes way for who has less, so that each name regards those, too, that are placed after it.
        var firstName = _taken.Count;
        foreach (var icon in _icons)
            if (NameOf(icon) is { } name) _taken.Add((Around(icon.Rect.AnchoredPosition + name.Rect.AnchoredPosition, SizeOf(name)), name));
        foreach (var icon in _icons)
            if (NameOf(icon) is { } name) _taken[firstName++] = (Place(name, icon.Rect), name);
    }

    private static TextGraphic? NameOf(UIMinimapIcon icon) => icon.Type != UIMinimap.IconType.PC && icon.NameText is { Text.Length: > 0 } name ? name : null;

    private static Vector2 SizeOf(TextGraphic name) => new(name.PreferredWidth + 4, name.Rect.Height);

    private static RectangleF Around(Vector2 middle, Vector2 size) => new(new PointF(middle - size / 2), new SizeF(size));

    private static float Overlap(RectangleF one, RectangleF other) => RectangleF.Intersect(one, other) is var both ? both.Width * both.Height : 0;

    private RectangleF Place(TextGraphic name, Rect icon)
    {
        var size = SizeOf(name);
        // A name stays where it is unless another side is clearly better, or it would flicker while people stroll.
        var best = Inside(icon.AnchoredPosition, name.Rect.AnchoredPosition, size);
        var least = Covered(Around(icon.AnchoredPosition + best, size), name) / 2;
        foreach (var side in s_sides)
        {
            var offset = Inside(icon.AnchoredPosition, side * (icon.Size + size) / 2, size);
            var covered = Covered(Around(icon.AnchoredPosition + offset, size), name);
            if (covered < least - 1) (best, least) = (offset, covered);
        }
        name.Rect.AnchoredPosition = best;
        return Around(icon.AnchoredPosition + best, size);
    }

    /// <summary>Moves a name that would be cut at the edge of the map.</summary>
    private Vector2 Inside(Vector2 icon, Vector2 offset, Vector2 size)
    {
        var room = Vector2.Max(Vector2.Zero, (Rect.Size - size) / 2);
        return Vector2.Clamp(icon + offset, -room, room) - icon;
    }

    /// <summary>How much of the area of a name lies on something else, or beyond the map.</summary>
    private float Covered(RectangleF area, TextGraphic name)
    {
        var covered = area.Width * area.Height - Overlap(area, Around(Vector2.Zero, Rect.Size));
        foreach (var other in _taken)
            if (other.Name != name) covered += Overlap(area, other.Area) * (other.Name == null ? WeightOfIcons : 1);
        return covered;
    }
}
