using Gallery.Bodies;
using Play.Driver;
using Service.Tests;
using ZozivuVIR;

namespace Bench.Playing;

/// <summary>
/// The real program stands in the town for the first time, and a dressed player of each class comes in through the service: nothing of them
/// has been seen before, and the code that receives them has never run.
/// </summary>
[Bench("arrivals")]
internal static class ArrivalBench
{
    private const int Harbour = 1001, FramesToDress = 15;
    private const double LongestFrame = 8;

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("arrival-bench").FullName;
        using (var service = new ServiceProcess(data, "--content", Programs.Content))
        using (var game = new RunningGame(options: ["--server", service.ClientInfoUrl]))
        {
            GoToTown(game);
            DispatchLoop.Run(() => Measure(service, game, report));
        }
        Directory.Delete(data, recursive: true);
    }

    private static void GoToTown(RunningGame game)
    {
        game.Click("Placeholder");
        game.Type("wick");
        game.Click("BtnStart");
        game.Click("BtnRight");
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.Click("BtnDice");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        game.WaitFor("Maud Tallow");
        game.Wait(seconds: 1);
    }

    private static async Task Measure(ServiceProcess service, RunningGame game, Report report)
    {
        game.TakeCosts();
        var quiet = Watch(game);
        report.Line(FormattableString.Invariant($"while nobody comes, the longest frame takes {quiet.WithoutDriver:F1} ms without the drawing driver ({quiet})"));

        var (players, longest) = (new List<TestClient>(), 0.0);
        foreach (var type in Troupe.Classes)
        {
            var player = await TestClient.Play(service, $"player{players.Count}", type, Troupe.Looks(type, outfit: 2));
            players.Add(player);
            game.TakeCosts();
            await player.Enter(Harbour);
            var frame = Watch(game);
            // Only who has come bears a name.
            game.WaitFor(player.Me.name);
            report.Line(FormattableString.Invariant($"{type,-8} {frame.WithoutDriver,5:F1} ms ({frame})"));
            longest = Math.Max(longest, frame.WithoutDriver);
        }
        report.Limit("longest frame without the drawing driver", longest, LongestFrame, "ms");
        game.Save("arrivals");
        foreach (var player in players) player.Dispose();
    }

    /// <summary>The frame in which the program itself had most to do.</summary>
    private static FrameCost Watch(RunningGame game)
    {
        game.WaitFrames(FramesToDress);
        return game.TakeCosts().MaxBy(frame => frame.WithoutDriver)!;
    }
}
