/*
 * Builds one page on which three buttons drive three components: one slides a panel, one fades a
 * message and one adds slots to a line. Press makes a button and hooks an action to it. The slide
 * asks its component for the present state, while the fade keeps its own flag in a captured
 * variable.
 */
using System.Numerics;
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("motion", "Buttons that play tweens, slide a panel away, and add items to a line that makes room")]
internal static class Motion
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 60, 60, 560, 600);
        page.Write("Heading", "Press, and press again", 40, 40, 400, panel);

        var slide = page.Add("Panel", 700, 60, 500, 240).Owner.AddComponent<SlidingUI>();
        slide.slideToScreenEdge = SlidingUI.Direction.Right;
        slide.delayedShow = false;
        page.Write("Heading", "I slide over the edge", 40, 100, 420, slide.Rect).Alignment = Alignment.MiddleCenter;
        Press(page, panel, 90, "Slide", () => slide.SetVisible(!slide.GetVisible(), isAnimated: true));

        var message = page.Add("Tooltip", 780, 340, 320, 80);
        var fade = message.Owner.AddComponent<uTweenAlphaNew>();
        fade.Duration = 0.4f;
        var shown = message.Owner.AddComponent<TweensController>();
        shown.reversePlayOnStart = false;
        var isShown = true;
        // The assignment flips the captured flag and passes on the new value, so the first press
        // calls Show(false) and the second Show(true).
        Press(page, panel, 160, "Fade", () => shown.Show(isShown = !isShown));

        var line = page.Add("Inset", 700, 500, 500, 120).Owner.AddComponent<QXGridLayout>();
        line.childAlignment = Alignment.MiddleCenter;
        line.spacing = new Vector2(10, 0);
        line.curve = new Maths.Curve((0, 0), (0.5f, 0.9f), (1, 1));
        AddItem();
        AddItem();
        Press(page, panel, 230, "Add", AddItem);

        void AddItem()
        {
            if (line.Transform.ChildCount == 5) return;
            var item = page.Add("ItemSlot", 0, 0, line.Rect);
            // The item is already a child of the line when its starting position is asked for, and
            // it stands there before the smoothed Sorting runs.
            item.AnchoredPosition = line.CalculateFirstPosition(item);
            line.Sorting(enableSmooth: true);
        }
    }

    /// <summary>
    /// The ButtonSecondary template must carry a Button, or building the page fails here.
    /// </summary>
    private static void Press(Page page, Rect panel, float y, string text, Action act) =>
        Page.Label(page.Add("ButtonSecondary", 40, y, panel), "Label", text).Owner.GetComponent<Button>()!.OnClick.Add(act);
}
