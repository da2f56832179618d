using System.Numerics;
using Gallery;
using MultiGame;
using Play.Driver;
using Service.Tests;
using ZozivuVIR;

namespace Bench.Playing;

/// <summary>
/// The real program in the Salt Flats: the first blow, skill and death of a session bring code to run and effects to show that nothing has used
/// before. None of them may make the picture stop.
/// </summary>
[Bench("first-blows")]
internal static class FirstBlowsBench
{
    private const string Own = "wick";
    private const int SaltFlats = 1101;
    private const double MostAdded = 50;

    /// <summary>Amid the crabs that are nearest to the town.</summary>
    private static readonly Vector3 s_place = new(33.5f, 0, -15.5f);

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("first-blows-bench").FullName;
        using (var service = new ServiceProcess(data, "--content", Options.Content))
        using (var game = new RunningGame(options: ["--server", service.ClientInfoUrl]))
        {
            DispatchLoop.Run(() => MakeCharacter(service));
            game.Click("Placeholder");
            game.Type(Own);
            game.Click("BtnStart");
            game.Click("BtnRight");
            game.Click("BtnEnter");
            game.WaitFor("Stick");
            game.Wait(seconds: 3);
            Measure(service, game, report);
        }
        Directory.Delete(data, recursive: true);
    }

    private static void Measure(ServiceProcess service, RunningGame game, Report report)
    {
        game.TakeCosts();
        game.Wait(seconds: 3);
        var frames = game.TakeCosts().OrderBy(static frame => frame.WithoutDriver).ToArray();
        var usual = frames[frames.Length / 2].WithoutDriver;
        report.Line(FormattableString.Invariant($"while nobody fights, a frame takes {usual:F1} ms without the drawing driver, the longest {frames[^1]}"));

        Watch("first blow", () => game.HoldUntil("space", () => game.Shows("Combo")));
        Watch("first skill", () => game.Press("1"));
        Watch("first kill", () => game.HoldUntil("space", () => game.Shows("experience")));
        service.Ask("weaken/Hero " + Own).GetAwaiter().GetResult();
        Watch("own death", () => game.HoldUntil("space", () => game.Shows("You have fallen")));
        game.Save("first-blows");

        void Watch(string what, Action deed)
        {
            game.TakeCosts();
            deed();
            game.Wait(seconds: 1);
            var longest = game.TakeCosts().MaxBy(static frame => frame.WithoutDriver)!;
            report.Limit($"{what}: the longest frame has more", longest.WithoutDriver - usual, MostAdded, "ms");
            report.Line($"  {longest}");
        }
    }

    private static async Task MakeCharacter(ServiceProcess service)
    {
        using var player = await TestClient.Play(service, Own);
        await player.Enter(SaltFlats);
        player.Field.Transform(new TransformInfo(player.Me.networkSceneID, s_place, -Vector3.UnitZ, 0));
        // Moves are kept with the rest when the character leaves.
        await Task.Delay(500);
    }
}
