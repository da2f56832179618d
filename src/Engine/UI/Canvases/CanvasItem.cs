using System.Numerics;

namespace Engine.UI;

/// <summary>A graphic as its canvas drew it: which placement that was, its bounds on the canvas and what cuts it.</summary>
internal readonly record struct CanvasItem(
    Graphic Graphic, Rect Rect, int Revision, Vector2 Min, Vector2 Max, ClipRegion? Clip, bool Touchable);
