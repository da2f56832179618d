/*
 * Splits the work between two processes that both come in through Run. Without Apart.Part, Run has
 * Apart do the measuring, takes the last four lines that come back and reports them. With it, Run
 * goes to Measure, which prints those lines through Tell. Their order is the contract between the
 * two sides: first opening, second opening, milliseconds a scrolled frame, bytes a scrolled frame.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Gallery;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using Game.Tests.World.Commanders;
using ZozivuVIR;

namespace Bench.Items;

/// <summary>Opening a full bag, and scrolling through it, without the drawing driver, in a process that has done nothing else yet.</summary>
[Bench("bag")]
internal static class BagBench
{
    private const int Pieces = 500, FramesAfter = 20, ScrolledFrames = 600;
    private const double LongestFrame = 16;

    public static void Run(Report report)
    {
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles")))
        {
            report.MeasureNothing("The content is not compiled.");
            return;
        }
        if (Apart.Part is not null)
        {
            Measure();
            return;
        }
        // Only the last four lines are read, so whatever is printed before them does no harm; with
        // fewer than four the range throws.
        var figures = Array.ConvertAll(Apart.Measure("bag", "open")[^4..], line => double.Parse(line, CultureInfo.InvariantCulture));
        var worst = Math.Max(figures[0], figures[1]);
        report.Line(FormattableString.Invariant($"{Pieces} items: first opening {figures[0]:F2} ms, second {figures[1]:F2} ms, promised at most {LongestFrame}: {Holds(worst <= LongestFrame)}"));
        // The bytes are compared unrounded: 240 bytes over 600 frames are 0.4 a frame, which
        // prints as 0 and still counts as missed.
        report.Line(FormattableString.Invariant($"scrolling: {figures[2]:F2} ms a frame, {figures[3]:F0} bytes a frame, promised none: {Holds(figures[3] == 0)}"));
    }

    private static string Holds(bool isKept) => isKept ? "holds" : "MISSED";

    private static void Measure()
    {
        using var host = Undrawn.Open();
        Precompiler.Compile(typeof(Host).Assembly, typeof(Global).Assembly, typeof(Transceiver).Assembly, typeof(TBL.ILoader).Assembly);
        Troupe.Gather();
        Global.UIManager.OpenUIScene<UIAppVerifyingScene>();
        var reading = Global.StartRoutine(Meadow.ReadTables())!;
        while (!reading.Done) host.Run(1);
        SampleBag.Fill(Pieces);
        // As for every character that comes into a world.
        SharedProcess.CalculateBattlePower(DB.RecordHost.Player.equipment);
        for (var opening = 0; opening < 2; opening++)
        {
            // The closing and the frame after it stay outside the measured time of the second
            // opening.
            if (opening > 0)
            {
                Global.UIManager.CloseAllUI(true);
                host.Tick();
            }
            Tell(LongestFrameOfOpening(host));
        }
        var list = Global.UIManager.GetUI<UIInventoryEquipPage>()!.Owner.GetComponentInChildren<ListView>()!;
        // These passes are not measured, so that what only the first scrolling has to create stays
        // out of the figures.
        for (var pass = 0; pass < 3; pass++) Scroll(host, list);
        var (start, allocated) = (ThreadClock.Milliseconds, GC.GetAllocatedBytesForCurrentThread());
        Scroll(host, list);
        // Taken before Tell is called, as the strings made there would count too.
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Tell((ThreadClock.Milliseconds - start) / ScrolledFrames);
        Tell((double)allocated / ScrolledFrames);
    }

    private static void Tell(double figure) => Console.WriteLine(figure.ToString(CultureInfo.InvariantCulture));

    /// <summary>The frames after the first count too, so that nothing can be put off.</summary>
    private static double LongestFrameOfOpening(Host host)
    {
        var longest = 0.0;
        // Frame 0 holds the opening itself and 20 more follow, 21 in all.
        for (var frame = 0; frame <= FramesAfter; frame++)
        {
            var start = ThreadClock.Milliseconds;
            if (frame == 0) Global.UIManager.OpenUI<UIInventoryEquipPage>(false);
            host.Tick();
            longest = Math.Max(longest, ThreadClock.Milliseconds - start);
        }
        return longest;
    }

    private static void Scroll(Host host, ListView list)
    {
        for (var frame = 0; frame < ScrolledFrames; frame++)
        {
            // Rises from 0 to 1 at frame 300 and falls to about 0.003 at frame 599, so the next
            // pass starts without a jump.
            list.ScrollView.VerticalPosition = 1 - MathF.Abs(2f * frame / ScrolledFrames - 1);
            host.Tick();
        }
    }
}
