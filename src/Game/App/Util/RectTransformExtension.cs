/*
 * Changes single coordinates of a rectangle's size, anchors and position. The coordinate setters
 * copy the whole vector, replace one part and assign it back, because changing a copy alone would
 * not reach the rectangle. Two methods calculate a placement: one limits the local height to the
 * parent's edges, the other pairs a change of size with a shift of the anchored position.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Changes one part of a rectangle's placement and leaves the rest.</summary>
public static class RectTransformExtension
{
    public static void SetSizeDeltaX(this Rect instance, float valueX) => instance.SizeDelta = instance.SizeDelta with { X = valueX };

    public static void SetSizeDeltaY(this Rect instance, float valueY) => instance.SizeDelta = instance.SizeDelta with { Y = valueY };

    public static void AddAnchoredPositionX(this Rect instance, float xPos) => instance.AddAnchoredPosition(new Vector2(xPos, 0));

    public static void AddAnchoredPositionY(this Rect instance, float yPos) => instance.AddAnchoredPosition(new Vector2(0, yPos));

    public static void AddAnchoredPosition(this Rect instance, Vector2 pos) => instance.AnchoredPosition += pos;

    public static void SetAnchoredPositionX(this Rect instance, float xPos) =>
        instance.AnchoredPosition = instance.AnchoredPosition with { X = xPos };

    public static void SetAnchoredPositionY(this Rect instance, float yPos) =>
        instance.AnchoredPosition = instance.AnchoredPosition with { Y = yPos };

    public static void SetAnchoredPositionZ(this Rect instance, float zPos) =>
        instance.AnchoredPosition3D = instance.AnchoredPosition3D with { Z = zPos };

    public static void SetAnchorMinY(this Rect instance, float minY) => instance.AnchorMin = instance.AnchorMin with { Y = minY };

    public static void SetAnchorMaxY(this Rect instance, float maxY) => instance.AnchorMax = instance.AnchorMax with { Y = maxY };

    public static void StretchToParentSize(this Rect instance) => instance.Stretch();

    /// <summary>Moves what hangs over the upper or lower edge of its parent back onto it.</summary>
    public static void KeepInHeightOfParent(this Rect instance)
    {
        // The parent must exist and be a Rect itself, since its edges give the limits.
        var (parent, place) = ((Rect)instance.Parent!, instance.LocalPosition);
        // The first difference is the height at which the lower edges meet, the second that for
        // the upper edges. With a parent from -50 to 50 and a rectangle from -10 to 10, a Y of 45
        // becomes 40. A rectangle taller than its parent cannot meet both limits; the outer Max
        // then lets the lower edge win.
        instance.LocalPosition = place with { Y = MathF.Max(parent.Min.Y - instance.Min.Y, MathF.Min(place.Y, parent.Max.Y - instance.Max.Y)) };
    }

    /// <summary>Gives a new width or height while one side stays where it is, whatever the pivot.</summary>
    public static void ResizeAfterFixedEdge(this Rect instance, RectEdge fixedEdge, float value)
    {
        // The fixed side in pivot coordinates: 1 for right and top, 0 for left and bottom.
        var edge = fixedEdge is RectEdge.Right or RectEdge.Top ? 1 : 0;
        switch (fixedEdge)
        {
            case RectEdge.Left or RectEdge.Right:
                // Must run before the size is set, as it needs the old width. Going from 100 to 60
                // with the pivot at 0.5 and the right side fixed shifts by 0.5 * 40 = 20; the
                // right edge was 50 from the pivot and is now 20 + 30.
                instance.AddAnchoredPositionX((edge - instance.Pivot.X) * (instance.SizeDelta.X - value));
                instance.SetSizeDeltaX(value);
                break;
            case RectEdge.Top or RectEdge.Bottom:
                // The same for the height; a pivot lying on the fixed edge gives a shift of 0.
                instance.AddAnchoredPositionY((edge - instance.Pivot.Y) * (instance.SizeDelta.Y - value));
                instance.SetSizeDeltaY(value);
                break;
        }
    }
}
