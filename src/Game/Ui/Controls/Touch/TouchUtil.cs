using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Answers where a finger, or the left mouse button, has just gone down.</summary>
public static class TouchUtil
{
    private static readonly List<SceneObject> s_hits = new(10);

    public static bool IsTouchDown => Input.TouchCount > 0 && Input.GetTouch(0).Phase == TouchPhase.Began;

    /// <summary>Pixels from the bottom left; the corner itself without a touch.</summary>
    public static Vector2 Position => Input.TouchCount > 0 ? Input.GetTouch(0).Position : Vector2.Zero;

    /// <summary>What takes taps under the touch.</summary>
    public static SceneObject? currentFocusObject
    {
        get
        {
            s_hits.Clear();
            Host.Current.Pointer.FindHits(Position, s_hits);
            var first = s_hits.Count > 0 ? s_hits[0] : null;
            s_hits.Clear();
            return first;
        }
    }

    /// <summary>True when a touch that began in this frame lies beside the rectangle.</summary>
    public static bool IsRectOutsideTouchDown(Rect rect, Camera? uiCamera)
    {
        for (var i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.GetTouch(i);
            if (touch.Phase == TouchPhase.Began && !rect.ContainsScreenPoint(touch.Position, uiCamera)) return true;
        }
        return false;
    }
}
