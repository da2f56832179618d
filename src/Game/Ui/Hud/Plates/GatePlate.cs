using System.Numerics;
using Engine.UI;
using LevelDesign;
using TBL.PropTable;

namespace Game;

/// <summary>Tells over a gate where it leads.</summary>
public sealed partial class GatePlate : Component
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private CanvasGroup _group = null!;

    private Vector3 _place;

    /// <summary>Nothing stands over a gate that the tables do not know.</summary>
    public bool Init(LDSpawnObject gate, LDOperateLoadScene way)
    {
        if (!Prop.Map_.TryGetValue(gate._tblID, out var row) || PlaceNames.Behind(way) is not { } name) return false;
        // It reads as if it were written on the lintel.
        var height = row.Collider is [_, var top, ..] ? top * gate._localScale.Y : 0;
        (_place, _name.Text) = (gate._position + Vector3.UnitY * height, name);
        Owner.SetActive(true);
        return true;
    }

    internal PlateArea Area { get; private set; }

    /// <param name="reach">From farther off it is not seen.</param>
    /// <returns>Whether it is seen.</returns>
    internal bool Follow(in PlateScreen screen, Vector3 viewer, float reach)
    {
        var pixel = screen.PixelOf(_place);
        var distance = Vector3.Distance(viewer, _place);
        _group.Alpha = pixel.Z > 0 ? Math.Clamp((reach - distance) / (reach * IngameHudWidget.FadingShare), 0, 1) : 0;
        if (_group.Alpha == 0) return false;
        var size = ((Rect)_name.Transform).Size;
        var (width, height) = (screen.ToPixels(size.X), screen.ToPixels(size.Y));
        // Whoever stands before the gate sees only its lower half.
        var (middle, bottom) = (MathF.Round(pixel.X), MathF.Round(MathF.Min(pixel.Y - height / 2, PlateScreen.HighestPixel - height)));
        Transform.LocalPosition = new Vector3(screen.ToPage(new Vector2(middle, bottom)), 0);
        Area = new PlateArea(middle, width, bottom, bottom + height);
        return true;
    }

    /// <summary>There is something else in its place.</summary>
    internal void GiveWay() => _group.Alpha = 0;
}
