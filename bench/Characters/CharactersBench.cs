/*
 * Finds the game's share of a frame by subtraction: it times full frames, disables the game's
 * components and times the frames again. The order is fixed, because nothing here enables those
 * components again. Without compiled content it reports that nothing was measured.
 */
using Engine;
using Gallery;
using Game;

namespace Bench.Characters;

/// <summary>What the game itself does each frame for 100 characters in view: everything but moving, posing and drawing their bodies.</summary>
[Bench("characters")]
public static class CharactersBench
{
    private const double Promised = 3;

    public static void Run(Report report)
    {
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles")))
        {
            report.MeasureNothing("The content is not compiled.");
            return;
        }
        using var host = Undrawn.Open();
        var crowd = Crowd.Gather();
        // Lets the crowd run for 300 frames first, so that what happens on entering stays out of
        // the measured time.
        for (var i = 0; i < 300; i++) host.Tick();
        report.Line($"{crowd.Count(one => one.IsRender)} of {crowd.Count} characters are seen");

        var whole = report.Time("a frame with 100 characters", () => host.Tick());
        var resting = Crowd.LetGameRest();
        var engine = report.Time("the same frame without the game", () => host.Tick());
        var logic = whole.Milliseconds - engine.Milliseconds;
        report.Line($"{resting} components of the game cost {logic:F2} ms, promised at most {Promised} ms: {(logic <= Promised ? "holds" : "MISSED")}");
        report.Line($"a frame allocates {whole.BytesPerOperation:F0} B, promised none: {(whole.BytesPerOperation == 0 ? "holds" : "MISSED")}");
    }
}
