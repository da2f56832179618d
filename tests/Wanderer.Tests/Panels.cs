using System.Numerics;
using Engine.UI;

namespace Game.Tests.Wandering;

/// <summary>Does one panel at a time stand at the left edge? What stands out behind another could be pressed, but not be read.</summary>
internal static class Panels
{
    private const int Border = 4;

    private static readonly List<SceneObject> s_hits = [];

    public static IEnumerable<string> Ask()
    {
        var seen = Scenes.FindComponents<UIWidget>().FindAll(static window => window.Transform.Children.OfType<Rect>().Any(static part => IsAtLeft(part) && StandsOut(part)));
        if (seen.Count > 1) yield return $"Several panels stand at the left edge: {string.Join(", ", seen.Select(static window => window.GetType().Name).Order())}";
    }

    /// <summary>As the block for such panels has it.</summary>
    private static bool IsAtLeft(Rect part) => part is { Owner.Active: true, AnchorMin: { X: 0, Y: 0 }, AnchorMax: { X: 0, Y: 1 }, Pivot.X: 0 };

    /// <summary>Nothing that is as wide lies over it.</summary>
    private static bool StandsOut(Rect panel)
    {
        s_hits.Clear();
        var border = panel.ToWorld(new Vector3(panel.Center + new Vector2(panel.Width / 2 - Border, 0), 0));
        Host.Current.Pointer.FindHits(Rect.ToScreen(border, Global.UIManager.GetUICamera()), s_hits);
        return s_hits is [var top, ..] && top.Transform.IsChildOf(panel);
    }
}
