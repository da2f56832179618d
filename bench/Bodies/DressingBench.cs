using System.Diagnostics;
using Engine;
using Gallery;
using Gallery.Bodies;
using Game;

namespace Bench.Bodies;

/// <summary>
/// A dressed player enters the world: at once, and spread over frames, so that the picture of those who are there already does not stop.
/// </summary>
[Bench("dressing")]
internal static class DressingBench
{
    private const double LongestFrame = 8;
    private const int Outfits = 3;

    public static void Run(Report report)
    {
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles")))
        {
            report.MeasureNothing("The content is not compiled.");
            return;
        }
        using var host = Undrawn.Open();
        Troupe.Gather();
        // Behind the loading screen the game loads the bare models, and the compiler has done its work long before.
        Enter(host, 1);

        var first = Math.Max(Enter(host, 2), Enter(host, 3));
        report.Line($"over frames, in what nobody wore before: {first:F2} ms in the longest frame, promised under {LongestFrame} ms: {(first < LongestFrame ? "holds" : "MISSED")}");
        var longest = new double[15];
        for (var i = 0; i < longest.Length; i++) longest[i] = Enter(host, i % Outfits + 1);
        Array.Sort(longest);
        report.Line($"over frames, in what is known: {longest[longest.Length / 2]:F2} ms in the longest frame");
        report.Time("at once, in a single frame", () =>
        {
            foreach (var type in Troupe.Classes) Leave(Troupe.Enter(type, 1, default));
        }, Troupe.Classes.Length);
    }

    /// <summary>Lets one of each class enter, after each other, and tells the milliseconds of the longest frame.</summary>
    private static double Enter(Host host, int outfit)
    {
        var longest = 0.0;
        foreach (var type in Troupe.Classes)
        {
            var isDressed = false;
            var start = Stopwatch.GetTimestamp();
            var body = Troupe.Enter(type, outfit, default, overFrames: true);
            body.LodaedPartCallBack += () => isDressed = true;
            while (!isDressed)
            {
                host.Tick();
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                start = Stopwatch.GetTimestamp();
            }
            Leave(body);
            host.Tick();
        }
        return longest;
    }

    private static void Leave(ActorObject body) => Global.ObjectManager.Destroy(body, bInstantly: true);
}
