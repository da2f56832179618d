using System.Diagnostics;
using System.Globalization;
using Engine;
using Gallery;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using Game.Tests.World.Commanders;

namespace Bench.Popups;

/// <summary>
/// The frame in which a shared widget opens and is filled, without the drawing driver. Each is measured in a process of its own, as the
/// first popup after the start: the code is compiled as the program has it done, the tables are read behind their page, and nothing else
/// has run yet.
/// </summary>
[Bench("popups")]
internal static class PopupsBench
{
    private const double LongestFrame = 16;
    private const int FramesAfter = 10;

    public static void Run(Report report)
    {
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles"))) report.MeasureNothing("The content is not compiled.");
        else if (Apart.Part is { } name) Measure(Samples.All.Single(sample => sample.Name == name));
        else Compare(report);
    }

    private static void Compare(Report report)
    {
        var worst = 0.0;
        // The loading screen is no popup: it loads its template and its picture when it is asked for.
        foreach (var sample in Samples.All.Where(sample => sample.Name != "loading"))
        {
            var (first, second) = MeasureApart(sample);
            report.Line(FormattableString.Invariant($"{sample.Name,-20} first opening {first,6:F2} ms, second {second,6:F2} ms"));
            worst = Math.Max(worst, Math.Max(first, second));
        }
        report.Line(FormattableString.Invariant($"the worst: {worst:F2} ms, promised at most {LongestFrame}: {(worst <= LongestFrame ? "holds" : "MISSED")}"));
    }

    private static (double First, double Second) MeasureApart(Sample sample)
    {
        var times = Apart.Measure("popups", sample.Name)[^2..];
        return (double.Parse(times[0], CultureInfo.InvariantCulture), double.Parse(times[1], CultureInfo.InvariantCulture));
    }

    private static void Measure(Sample sample)
    {
        using var host = Undrawn.Open();
        Precompiler.Compile(typeof(Host).Assembly, typeof(Global).Assembly);
        Troupe.Gather();
        Global.UIManager.OpenUIScene<UIAppVerifyingScene>();
        var reading = Global.StartRoutine(Meadow.ReadTables())!;
        while (!reading.Done) host.Run(1);
        for (var opening = 0; opening < 2; opening++)
        {
            Console.WriteLine(LongestFrameOf(sample, host).ToString(CultureInfo.InvariantCulture));
            Global.UIManager.CloseAllUI(true);
            Global.UIManager.CloseAllMsgPopups(true);
            host.Tick();
        }
    }

    /// <summary>The frames after the first count too, so that nothing can be put off.</summary>
    private static double LongestFrameOf(Sample sample, Host host)
    {
        var longest = 0.0;
        for (var frame = 0; frame <= FramesAfter; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            if (frame == 0) sample.Open(Global.UIManager);
            host.Tick();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return longest;
    }
}
