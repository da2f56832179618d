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

    /// <summary>A name stays where it is unless another side is so much better, or it would flicker while people stroll.</summary>
    private const float WorthMoving = 0.5f;

    /// <summary>So often new names make way for each other.</summary>
    private const int Rounds = 4;

    private readonly List<UIMinimapIcon> _icons = [];
    private readonly List<(RectangleF Area, TextGraphic? Name)> _taken = [];
    private int _placed;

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
        var names = _taken.Count - firstName;
        if (names != _placed) Begin(firstName);
        _placed = names;
        MakeWay(firstName, isNew: false);
    }

    /// <summary>
    /// Two names can stand in each other's way because of a third that need not be where it is. So all begin on each side in turn, and stay where
    /// they cover least.
    /// </summary>
    private void Begin(int firstName)
    {
        var (best, least) = (s_sides[0], float.MaxValue);
        foreach (var side in s_sides)
        {
            var covered = BeginOn(side, firstName);
            if (covered < least) (best, least) = (side, covered);
        }
        BeginOn(best, firstName);
    }

    /// <returns>How much all names cover in the end.</returns>
    private float BeginOn(Vector2 side, int firstName)
    {
        var next = firstName;
        foreach (var icon in _icons)
            if (NameOf(icon) is { } name) _taken[next++] = (Put(name, icon.Rect, Beside(icon.Rect, side, SizeOf(name))), name);
        for (var i = 0; i < Rounds; i++) MakeWay(firstName, isNew: true);
        var covered = 0f;
        foreach (var (area, name) in _taken)
            if (name) covered += Covered(area, name);
        return covered;
    }

    private void MakeWay(int firstName, bool isNew)
    {
        foreach (var icon in _icons)
            if (NameOf(icon) is { } name) _taken[firstName++] = (Place(name, icon.Rect, isNew), name);
    }

    private static TextGraphic? NameOf(UIMinimapIcon icon) => icon.Type != UIMinimap.IconType.PC && icon.NameText is { Text.Length: > 0 } name ? name : null;

    private static Vector2 SizeOf(TextGraphic name) => new(name.PreferredWidth + 4, name.Rect.Height);

    private static RectangleF Around(Vector2 middle, Vector2 size) => new(new PointF(middle - size / 2), new SizeF(size));

    private static float Overlap(RectangleF one, RectangleF other) => RectangleF.Intersect(one, other) is var both ? both.Width * both.Height : 0;

    private RectangleF Place(TextGraphic name, Rect icon, bool isNew)
    {
        var size = SizeOf(name);
        var best = Inside(icon.AnchoredPosition, name.Rect.AnchoredPosition, size);
        var least = isNew ? float.MaxValue : Covered(Around(icon.AnchoredPosition + best, size), name) * WorthMoving;
        foreach (var side in s_sides)
        {
            var offset = Beside(icon, side, size);
            var covered = Covered(Around(icon.AnchoredPosition + offset, size), name);
            if (covered < least - 1) (best, least) = (offset, covered);
        }
        return Put(name, icon, best);
    }

    private static RectangleF Put(TextGraphic name, Rect icon, Vector2 offset)
    {
        name.Rect.AnchoredPosition = offset;
        return Around(icon.AnchoredPosition + offset, SizeOf(name));
    }

    private Vector2 Beside(Rect icon, Vector2 side, Vector2 name) => Inside(icon.AnchoredPosition, side * (icon.Size + name) / 2, name);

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
