using System.Diagnostics;
using System.Globalization;
using Play.Driver;

namespace Bench.Playing;

/// <summary>
/// Plays the story in the real program, led by the list of quests alone, and tells how long each task took and how often the character fell:
/// "story 113 116" from one quest to another, "story 211 211" a side quest, "story 116 116 4" as a Nimsa, the fourth class. Takes as long as a player does.
/// </summary>
[Bench("story")]
internal static class StoryBench
{
    private const int First = 100, Last = 124;
    private const string Own = "wick";

    public static void Run(Report report)
    {
        var words = Environment.GetCommandLineArgs().SkipWhile(static word => word != "story").Skip(1)
            .Select(static word => int.Parse(word, CultureInfo.InvariantCulture)).ToArray();
        var (from, to) = (words.ElementAtOrDefault(0) is > 0 and var begin ? begin : First, words.ElementAtOrDefault(1) is > 0 and var end ? end : Last);
        using var service = new RunningService("--test", "--quest", $"{from}");
        using var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs(Own);
        game.BeginAs(Own, words.ElementAtOrDefault(2));

        var (watch, falls, weakest, task) = (Stopwatch.StartNew(), 0, 100, default(StoryPlace));
        game.FollowStoryUntil(place => place.Quest < from || place.Quest > to, (place, pressed) =>
        {
            if (place.Task != task.Task)
            {
                Tell();
                (task, falls, weakest) = (place, 0, 100);
                watch.Restart();
            }
            if (pressed == "BtnRevive") falls++;
            weakest = Math.Min(weakest, place.Health);
        });
        Tell();
        game.Close();

        void Tell()
        {
            if (task.Task == 0) return;
            var pictures = game.TakeCosts().Length / watch.Elapsed.TotalSeconds;
            report.Line(FormattableString.Invariant($"quest {task.Quest}, task {task.Task}, level {task.Level}: {watch.Elapsed.TotalSeconds:0} s, least health {weakest} %, fell {falls} times, {pictures:0} pictures a second"));
            game.Save($"story-{task.Task}");
        }
    }
}
