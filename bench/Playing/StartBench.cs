/*
 * Starts the program five times in a window and five times headless, and judges each way by its
 * worst start. Start gives the seconds until the sign-in shows and the frames that passed while
 * the tables were read; Measure puts the frames of all five together.
 */
using System.Diagnostics;
using Game;
using Play.Driver;

namespace Bench.Playing;

/// <summary>The real program with its own service, from a new process and an empty data folder to the sign-in.</summary>
[Bench("start")]
internal static class StartBench
{
    private const int Starts = 5;
    private const double LongestStart = 5, LongestFrame = 50;

    public static void Run(Report report)
    {
        Measure(report, "in a window, drawn in software by two threads");
        Measure(report, "without the drawing driver", "--headless");
    }

    private static void Measure(Report report, string how, params string[] options)
    {
        // The array makes each start happen once; left lazy, every later use of starts would run
        // the program again.
        var starts = Enumerable.Range(0, Starts).Select(_ => Start(options)).ToArray();
        // Sorted by length: the last is the longest, the middle one the median.
        var frames = starts.SelectMany(start => start.WithTables).OrderBy(frame => frame.Whole).ToArray();
        report.Line($"{how}, the worst of {Starts} starts:");
        report.Limit("  to the sign-in", starts.Max(start => start.Seconds), LongestStart, "s");
        report.Limit("  longest frame while the tables load", frames[^1].Whole, LongestFrame, "ms");
        report.Line($"  the bar moves over at least {starts.Min(start => start.WithTables.Length)} frames");
        report.Line($"  the longest frame: {frames[^1]}");
        report.Line($"  the median frame: {frames[frames.Length / 2]}");
    }

    private static (double Seconds, FrameCost[] WithTables) Start(string[] options)
    {
        using var game = new RunningGame(options: options);
        // The virtual screen is no part of the start.
        var watch = Stopwatch.StartNew();
        game.WaitFor("BtnStart");
        // Read before the costs are fetched, so that fetching them does not count.
        var seconds = watch.Elapsed.TotalSeconds;
        return (seconds, [.. game.TakeCosts().Where(frame => frame.Step == LoginSequence.ReadTables)]);
    }
}
