/*
 * Draws a grid of all eases but None, and below it a row of objects moved by the other kinds of
 * tweens. Draw plots one ease as dots and sends a light along the same curve; both take their
 * points from PointAt, so they cannot drift apart. Page coordinates count downwards from the top
 * left corner, and Place turns them into anchored positions.
 */
using System.Numerics;
using Engine;
using Engine.Tweens;
using Engine.UI;
using Gallery.UI;
using Maths;

namespace Gallery.Motion;

[Exhibit("tween", "Every ease with its curve, and the other kinds of tweens")]
internal static class Eases
{
    private const int Columns = 8;
    private const int Dots = 28;
    private static readonly Vector2 s_cell = new(148, 128), s_curve = new(92, 50);

    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 20, 20, 1240, 680);
        var eases = Enum.GetValues<Ease>().Where(ease => ease != Ease.None).ToArray();
        // The remainder picks the column and the quotient the row: ease 10 lands in column 2, row
        // 1, at (332, 162).
        for (var i = 0; i < eases.Length; i++) Draw(page, panel, eases[i], new Vector2(36 + i % Columns * s_cell.X, 34 + i / Columns * s_cell.Y));

        var lantern = AddLantern(panel, 60, "Turns");
        var turn = TweenRotation.Begin(lantern.Owner, 2, new Vector3(0, 0, 360));
        var scale = TweenScale.Begin(AddLantern(panel, 200, "Grows").Owner, 0.8f, new Vector3(1.5f));
        var alpha = TweenAlpha.Begin(AddLantern(panel, 340, "Fades").Owner, 0.8f, 0.1f);
        var color = TweenColor.Begin(AddLantern(panel, 480, "Colours").Owner, 0.8f, new Color(0.3f, 0.75f, 1));
        var bar = page.Add("Gauge", 620, 590, 80, 18, panel);
        var width = TweenWidth.Begin(bar, 1.2f, 500);
        // A full turn ends as it began, so it can start over without a jump; the other tweens end
        // elsewhere and therefore run back and forth.
        turn.Loop = LoopStyle.Loop;
        foreach (var tween in (Tweener[])[scale, alpha, color, width]) (tween.Loop, tween.Ease) = (LoopStyle.PingPong, Ease.InOutSine);
        // With its pivot at the left edge, the gauge grows to the right only.
        bar.Pivot = new Vector2(0, 0.5f);

        Rect AddLantern(Rect parent, float x, string name)
        {
            var image = parent.Add<Image>(name);
            image.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:Lantern");
            Place(image.Rect, new Vector2(x + 20, 590), 34);
            page.Write("Caption", name, x + 44, 580, 80, parent);
            return image.Rect;
        }
    }

    /// <summary>The curve as a row of dots, and a light that runs along it.</summary>
    private static void Draw(Page page, Rect panel, Ease ease, Vector2 corner)
    {
        page.Write("Caption", ease.ToString(), corner.X, corner.Y, 140, panel);
        var origin = corner + new Vector2(10, 88);
        // Dots counts the steps, so 29 dots are drawn and both ends of the curve are covered.
        for (var i = 0; i <= Dots; i++)
        {
            var dot = panel.Add<Image>("Dot");
            dot.Color = new Color(0.45f, 0.56f, 0.75f, 0.8f);
            Place(dot.Rect, PointAt(ease, origin, i / (float)Dots), 2.5f);
        }
        var light = panel.Add<Image>(ease.ToString());
        light.Color = new Color(0.97f, 0.74f, 0.32f);
        Place(light.Rect, origin, 8);
        var run = TweenValue.Begin(light.Owner, 1.6f, 0, 1, at => Place(light.Rect, PointAt(ease, origin, at), 8));
        run.Loop = LoopStyle.PingPong;
    }

    /// <summary>
    /// The ease bends the height alone, while the way across follows the plain value. The minus
    /// makes larger results rise: a result of 1 at the end lies 92 to the right of the origin and
    /// 50 above it. Eases that overshoot leave that box.
    /// </summary>
    private static Vector2 PointAt(Ease ease, Vector2 origin, float at) => origin + new Vector2(at, -ease.Apply(at)) * s_curve;

    private static void Place(Rect rect, Vector2 middle, float size)
    {
        // Both anchors sit in the parent's top left corner, where y grows upwards, hence the
        // flipped sign below.
        rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        rect.SetSize(new Vector2(size));
        rect.AnchoredPosition = middle with { Y = -middle.Y };
    }
}
