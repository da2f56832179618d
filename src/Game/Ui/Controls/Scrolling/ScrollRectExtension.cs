using System.Numerics;
using Engine.UI;
using Game;

namespace UIExtension;

public static class ScrollRectExtension
{
    private static readonly PointerEvent s_wheel = new();

    /// <summary>Scrolls on until an element below the view can be seen, and so much below it, as far as there is content.</summary>
    public static void VerticalMoveScroll(this ScrollView self, Rect target, float offset)
    {
        var view = BottomOf(self.Viewport, self);
        var element = BottomOf(target, self);
        if (element >= view) return;
        var way = new Vector2(0, MathF.Max(element - offset, BottomOf(self.Content, self)) - view);
        if (self.GetComponent<uTweenMoveScrollRect>() is { } tween) tween.Restart(way);
        else self.ScrollBy(way);
    }

    /// <summary>Scrolls as the wheel does, so that the view keeps its limits.</summary>
    internal static void ScrollBy(this ScrollView self, Vector2 way)
    {
        s_wheel.Scroll = way;
        self.OnScroll(s_wheel);
    }

    private static float BottomOf(Rect rect, ScrollView view) => view.Rect.ToLocal(rect.ToWorld(new Vector3(rect.Min, 0))).Y;
}
