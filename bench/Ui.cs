/*
 * Measures a canvas at rest, a long list that scrolls and a nested layout that is computed anew.
 * The three share one host and one canvas, so Still and List destroy what they have built before
 * the next one starts; Layout runs last and leaves its screen to the host. Each passes its timings
 * to the report and adds a line that tells whether the promise was held.
 */
using System.Numerics;
using Engine;
using Engine.UI;

namespace Bench;

/// <summary>What screens cost a frame, with everything but the drawing driver.</summary>
[Bench("ui")]
public static class Ui
{
    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings());
        var canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        canvas.Owner.AddComponent<CanvasScaler>();
        canvas.Owner.AddComponent<HitTester>();

        Still(report, host, canvas);
        List(report, host, canvas);
        Layout(report, host, canvas);
    }

    private static void Still(Report report, Host host, Canvas canvas)
    {
        var empty = report.Time("a frame of an empty canvas", () => host.Tick());
        var screen = canvas.Rect.Add<Rect>("Screen").Stretch();
        for (var i = 0; i < 1000; i++)
        {
            var image = screen.Add<Image>();
            // A grid of 40 columns: i = 85 is column 5 of row 2, so x = 5 * 30 - 600 = -450 and y
            // = 2 * 26 - 330 = -278.
            image.Rect.AnchoredPosition = new Vector2(i % 40 * 30 - 600, i / 40 * 26 - 330);
            image.Rect.SizeDelta = new Vector2(28, 24);
            var label = image.Rect.Add<Label>();
            label.Text = $"row {i}";
            label.FontSize = 14;
        }
        // One frame is run untimed, so that the work for the new elements does not count as rest.
        host.Tick();
        var still = report.Time("a frame with 2,000 texts and images at rest", () => host.Tick());
        var mover = screen.Add<Image>();
        var anew = report.Time("the same, one of them moving", () =>
        {
            // Moves by one unit in each timed frame, so that none of them finds the canvas
            // unchanged.
            mover.Rect.AnchoredPosition += Vector2.UnitX;
            host.Tick();
        });
        // The verdict takes the whole frame, the empty canvas included, and also needs a frame
        // that allocates nothing.
        report.Line($"at rest they cost {still.Milliseconds - empty.Milliseconds:F3} ms a frame, promised below 1: {Holds(still.Milliseconds < 1 && still.BytesPerOperation == 0)}");
        report.Ratio("at rest against drawn anew", still, anew, 1);
        EngineObject.DestroyNow(screen.Owner);
    }

    private static void List(Report report, Host host, Canvas canvas)
    {
        var view = canvas.Rect.Add<ScrollView>("List");
        view.Rect.SizeDelta = new Vector2(400, 600);
        view.Content = view.Rect.Add<Rect>("Content");
        view.Content.SetAnchors(Vector2.UnitY, Vector2.One);
        var row = view.Content.Add<Image>("Row").Rect;
        row.SizeDelta = new Vector2(400, 50);
        row.Add<Label>("Text");
        var list = view.Owner.AddComponent<ListView>();
        list.Templates.Add(row);
        list.Init(10_000, static (list, _) => list.NewItem("Row"));

        var (most, at) = (0, 0);
        report.Time("a frame of 10,000 rows scrolling", () =>
        {
            // Goes on by 7 rows a frame and wraps: 9,996 is followed by 3, so the index stays
            // below 10,000 and the jump back to the start is measured, too.
            list.MoveTo(at = (at + 7) % 10_000);
            host.Tick();
            // The template itself is no row.
            most = Math.Max(most, view.Content.ChildCount - 1);
        });
        // A view of 600 over rows of 50 shows 12 at once; 4 more make the 16 allowed here.
        report.Line($"rows alive at most: {most}, promised 12 in view and 4 more: {Holds(most <= 16)}");
        EngineObject.DestroyNow(view.Owner);
    }

    private static void Layout(Report report, Host host, Canvas canvas)
    {
        var screen = canvas.Rect.Add<VerticalLayout>("Screen");
        screen.Rect.Stretch();
        screen.FitHeight = screen.FillWidth = true;
        var labels = new List<Label>();
        // 50 lines and 9 labels in each make 50 + 450 = 500 elements.
        for (var i = 0; i < 50; i++)
        {
            var line = screen.Rect.Add<HorizontalLayout>();
            line.FitWidth = line.FitHeight = true;
            line.Spacing = 4;
            for (var j = 0; j < 9; j++)
            {
                var label = line.Rect.Add<Label>();
                label.Text = $"cell {i} {j}";
                labels.Add(label);
            }
        }
        host.Tick();
        var size = 14f;
        var figure = report.Time("laying out a screen of 500 elements", () =>
        {
            // Switches between 14 and 15, since 29 - 14 = 15 and 29 - 15 = 14, so that every run
            // gives the labels a size they did not have before.
            size = 29 - size;
            foreach (var label in labels) label.FontSize = size;
            host.Layout.Rebuild(screen.Rect);
        });
        report.Line($"promised below 4 ms: {Holds(figure.Milliseconds < 4)}");
    }

    private static string Holds(bool held) => held ? "holds" : "MISSED";
}
