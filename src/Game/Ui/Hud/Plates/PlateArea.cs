/*
 * Describes a plate's or a bubble's rectangle by its middle, width and vertical edges, and tests
 * it against another such area or a part of the interface.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>The room that a plate takes, in pixels.</summary>
internal readonly record struct PlateArea(float Middle, float Width, float Bottom, float Top)
{
    /// <summary>
    /// Edges that only touch do not count: two areas 40 wide whose middles lie 40 apart are clear
    /// of each other.
    /// </summary>
    public bool Covers(in PlateArea other) => MathF.Abs(Middle - other.Middle) < (Width + other.Width) / 2 && Bottom < other.Top && other.Bottom < Top;

    /// <summary>
    /// Takes the lower left and upper right corners into the part's own space and compares them
    /// there with its bounds.
    /// </summary>
    public bool LiesUnder(Rect part)
    {
        var eye = Global.UIManager.uiCamera;
        part.TryToLocal(new Vector2(Middle - Width / 2, Bottom), eye, out var low);
        part.TryToLocal(new Vector2(Middle + Width / 2, Top), eye, out var high);
        return low.X < part.Max.X && high.X > part.Min.X && low.Y < part.Max.Y && high.Y > part.Min.Y;
    }
}
