/*
 * Keeps the window as two corners in the rectangle's own space, which Follow works out from the
 * target and which both Paint and Hits read. Follow runs on enabling, on late frames and before a
 * hit test, and asks for a repaint only when the window has moved. Points inside the window count
 * as not hit.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Covers its rectangle except for a window over a target, which it follows; only there taps go through.</summary>
public sealed partial class CutOut : Graphic
{
    private Vector2 _holeMin;
    private Vector2 _holeMax;

    public Rect? Target { get; set; }

    /// <summary>How far the window reaches beyond the target.</summary>
    public float Margin { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    protected internal override bool Hits(Vector2 local)
    {
        Follow();
        return local.X < _holeMin.X || local.Y < _holeMin.Y || local.X >= _holeMax.X || local.Y >= _holeMax.Y;
    }

    protected override void Paint(Shape shape)
    {
        var white = Host.Current.Layout.Glyphs.White;
        shape.Use(white.Page);
        var color = Color.ToBytes();
        var (min, max) = (Rect.Min, Rect.Max);
        var (low, high) = (Vector2.Clamp(_holeMin, min, max), Vector2.Clamp(_holeMax, min, max));
        // The bands below and above take the full width, those left and right only the window's
        // height, so translucent colours do not overlap.
        Add(min, new Vector2(max.X, low.Y));
        Add(new Vector2(min.X, high.Y), max);
        Add(new Vector2(min.X, low.Y), new Vector2(low.X, high.Y));
        Add(new Vector2(high.X, low.Y), new Vector2(max.X, high.Y));

        void Add(Vector2 from, Vector2 to)
        {
            if (to.X > from.X && to.Y > from.Y) shape.AddQuad(from, to, white.UvMin, white.UvMax, color);
        }
    }

    private void Follow()
    {
        // Without an active target the window is empty at the origin: Hits is true for any point,
        // and the bands close over the whole rectangle.
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        if (Target == true && Target.Owner.Active)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            Target.GetWorldCorners(corners);
            (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var corner in corners)
            {
                var local = Rect.ToLocal(corner);
                min = Vector2.Min(min, new Vector2(local.X, local.Y));
                max = Vector2.Max(max, new Vector2(local.X, local.Y));
            }
            min -= new Vector2(Margin);
            max += new Vector2(Margin);
        }
        // Compares with the stored corners, not the last frame's, so slow drift adds up until it
        // counts.
        if (Vector2.DistanceSquared(min, _holeMin) + Vector2.DistanceSquared(max, _holeMax) < 1e-4f) return;
        (_holeMin, _holeMax) = (min, max);
        Repaint();
    }
}
