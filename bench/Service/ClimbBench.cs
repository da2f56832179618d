/*
 * Lets a single hero climb the floors of Velmarch and then the levels of the tower against a real
 * service process, and reports how many were won. Run owns the temporary data directory and the
 * service; Play signs the hero in and hands it to one Climber after the other.
 */
using System.Diagnostics;
using System.Globalization;
using Service.Tests;
using ZozivuVIR;

namespace Bench;

/// <summary>One hero plays all floors of Velmarch and all levels of the tower to the last, to see that each can be won.</summary>
[Bench("climbs")]
public static class ClimbBench
{
    private const int Floors = 30, Levels = 15;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("climb-bench").FullName;
        using (var service = new ServiceProcess(data, "--content", s_content, "--level", "30")) DispatchLoop.Run(() => Play(service, report));
        // The service has ended by now, because its using block is closed, and no longer works in
        // the directory.
        Directory.Delete(data, recursive: true);
    }

    private static async Task Play(ServiceProcess service, Report report)
    {
        using var hero = await TestClient.Play(service, "master");
        var watch = Stopwatch.StartNew();
        var ship = new Climber(service, hero);
        await ship.ClimbVelmarch(1, Floors);
        Tell("floors of Velmarch", ship, Floors);
        var tower = new Climber(service, hero);
        await tower.ClimbTower(Levels);
        Tell("levels of the tower", tower, Levels);

        // The watch is never restarted, so the time told for the tower includes the climb of
        // Velmarch. The experience is summed as long, since many int rewards could overflow an
        // int.
        void Tell(string what, Climber climber, int all) => report.Line(string.Create(CultureInfo.InvariantCulture,
            $"{climber.Floors.Count(static floor => floor.IsWon)} of {all} {what} won after {watch.Elapsed.TotalSeconds:0} s, for {climber.Rewards.Sum(static reward => (long)reward.addExp):N0} experience"));
    }
}
