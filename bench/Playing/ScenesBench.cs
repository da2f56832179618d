using System.Numerics;
using Play.Driver;

namespace Bench.Playing;

/// <summary>What a picture costs a player without a graphics card: the real program, drawn in software by two threads.</summary>
[Bench("scenes")]
internal static class ScenesBench
{
    private const int Pictures = 60;

    public static void Run(Report report)
    {
        using var game = new RunningGame();
        Measure("title", "BtnStart");
        game.Click("BtnStart");
        Measure("choice of class", "BtnNext");
        game.Click("BtnNext");
        Measure("choice of looks", "BtnCreate");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Type("wick");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        Measure("Lantern Quay", "Maud Tallow");
        game.Steer("wick", [new Vector2(-6, 19), new(-6, 28), new(0, 34), new(0, 56)]);
        Measure("Upper Town", "Quill Ammer");

        void Measure(string name, string sign)
        {
            game.WaitUntilItStands(sign);
            game.Wait(seconds: 1);
            game.TakeCosts();
            game.WaitFrames(Pictures);
            var frames = game.TakeCosts().OrderBy(frame => frame.Whole).ToArray();
            var median = frames[frames.Length / 2];
            report.Line(FormattableString.Invariant(
                $"{name,-16} {median.Whole,6:F1} ms, of them {median.Driver,6:F1} driver: {1000 / median.Whole,5:F1} pictures a second, {median.Draws,4} draws, {median.Triangles,7} triangles"));
            game.Save($"scenes-{name.Replace(' ', '-').ToLowerInvariant()}");
        }
    }
}
