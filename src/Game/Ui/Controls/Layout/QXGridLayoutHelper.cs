using System.Numerics;
using Engine.UI;

namespace Game;

public static class QXGridLayoutHelper
{
    /// <summary>The size that a rectangle is growing to, or has.</summary>
    public static Vector2 GetFinalSize(this Rect rect) => rect.GetComponent<uTweenRectSize>() is { Enabled: true } tween ? tween.to : rect.SizeDelta;
}
