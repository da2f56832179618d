/*
 * Keeps forty players fighting in ten dungeons and reports the share of a core that the service
 * needs for them. Play gathers one party after another, lets it enter, and wraps each client in a
 * Delver. The same delvers then fight twice, first as a warm-up and then while the processor time
 * is taken.
 */
using System.Diagnostics;
using System.Globalization;
using Service.Tests;
using ZozivuVIR;

namespace Bench;

/// <summary>Ten parties of four fight in ten dungeons at once.</summary>
[Bench("dungeons")]
public static class DungeonBench
{
    private const int Parties = 10, Members = 4, Dungeon = 204, WarmUp = 3, Seconds = 10, Pause = 200;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("dungeon-bench").FullName;
        using (var service = new ServiceProcess(data, "--content", s_content, "--level", "20")) DispatchLoop.Run(() => Play(service, report));
        Directory.Delete(data, recursive: true);
    }

    private static async Task Play(ServiceProcess service, Report report)
    {
        var delvers = new List<Delver>();
        for (var i = 0; i < Parties; i++)
        {
            var party = new TestClient[Members];
            for (var k = 0; k < Members; k++) party[k] = await TestClient.Play(service, $"player{i}x{k}");
            // The party begins the dungeon together, and each member then enters by the way given
            // for it.
            var ways = await Band.Begin(Dungeon, party);
            foreach (var one in party)
            {
                await one.Enter(ways[one]);
                delvers.Add(new Delver(one));
            }
        }
        await Fight(WarmUp);
        var (time, watch) = (service.ProcessorTime, Stopwatch.StartNew());
        await Fight(Seconds);
        var load = (service.ProcessorTime - time) / watch.Elapsed;
        // A delver with an End no longer loads the service, so the count of those still fighting
        // tells how much of the load lasted to the end.
        report.Line(string.Create(CultureInfo.InvariantCulture,
            $"{Parties} dungeons with {Members} players each, {delvers.Count(static one => one.End == null)} still fighting: the service used {load:P0} of one core (promised: less than one)"));

        Task Fight(int seconds)
        {
            // One end for all delvers, set when Fight is called, so the warm-up takes nothing from
            // the measured time.
            var end = DateTime.UtcNow.AddSeconds(seconds);
            return Task.WhenAll(delvers.Select(one => one.Fight(until: () => one.End != null || DateTime.UtcNow > end, pause: Pause)));
        }
    }
}
