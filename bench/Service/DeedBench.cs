/*
 * Measures how fast the service answers changes and how much processor time they take, then how
 * long it needs to admit a thousand new players. Run gives both parts the same service and data
 * directory, one after the other. Each player of the first part acts on its own schedule, first to
 * warm up and then for the figures, and is disposed before the second part begins.
 */
using System.Diagnostics;
using System.Globalization;
using Service.Tests;
using Shared;
using ZozivuVIR;

namespace Bench;

/// <summary>Twenty players who change something all the time, and a thousand who make a character: everything is on the disk before it is answered.</summary>
[Bench("deeds")]
public static class DeedBench
{
    private const int Players = 20, DeedsPerSecond = 5, WarmUp = 3, Seconds = 10, NewCharacters = 1000, AtOnce = 20;

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("deed-bench").FullName;
        using (var service = new ServiceProcess(data)) DispatchLoop.Run(async () =>
        {
            await Act(service, report);
            await Create(service, report);
        });
        Directory.Delete(data, recursive: true);
    }

    private static async Task Act(ServiceProcess service, Report report)
    {
        var players = new List<TestClient>();
        for (var i = 0; i < Players; i++)
        {
            players.Add(await TestClient.Play(service, $"player{i}"));
            await players[i].Enter(SmallWorld.Town);
        }
        // The delays of the warm-up are thrown away.
        await Task.WhenAll(players.Select(player => Act(player, WarmUp)));
        var (time, watch) = (service.ProcessorTime, Stopwatch.StartNew());
        // 20 players x 50 changes give 1,000 sorted delays, so the median below is at index 500
        // and the 99th percentile at index 990.
        var delays = (await Task.WhenAll(players.Select(player => Act(player, Seconds)))).SelectMany(delay => delay).Order().ToList();
        var load = (service.ProcessorTime - time) / watch.Elapsed;
        foreach (var player in players) player.Dispose();
        report.Line(Invariant($"{Players} players, {DeedsPerSecond} changes a second each, the service used {load:P0} of one core (promised: 50 %)"));
        report.Line(Invariant($"a change is answered after {delays[delays.Count / 2]:F1} ms, 99 of 100 within {delays[delays.Count * 99 / 100]:F1} ms (promised: 20 ms)"));
    }

    /// <summary>How long each answer took, in milliseconds.</summary>
    private static async Task<List<double>> Act(TestClient player, int seconds)
    {
        var delays = new List<double>();
        // A random start within the first 200 ms spreads the players, who would otherwise all send
        // at the same moment.
        await Task.Delay(Random.Shared.Next(1000 / DeedsPerSecond));
        for (var i = 0; i < seconds * DeedsPerSecond; i++)
        {
            // The pause starts before the call, so changes begin 200 ms apart, not 200 ms after
            // each answer. An answer that takes longer delays the next change.
            var (due, begun) = (Task.Delay(1000 / DeedsPerSecond), Stopwatch.GetTimestamp());
            // Asks for the opposite of the lock state in the player's records. A refusal ends the
            // benchmark, so that it cannot pass for a quick answer.
            if ((await player.Field.EquipItemLock(player.Records.equipment[0].item_uid, !player.Records.equipment[0].is_lock)).ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException("Refused.");
            delays.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            await due;
        }
        return delays;
    }

    private static async Task Create(ServiceProcess service, Report report)
    {
        var watch = Stopwatch.StartNew();
        await Task.WhenAll(Enumerable.Range(0, AtOnce).Select(async lane =>
        {
            // Lane 3 makes new3, new23 and so on to new983. The 20 lanes share no name and make 50
            // characters each.
            for (var i = lane; i < NewCharacters; i += AtOnce) (await TestClient.Play(service, $"new{i}")).Dispose();
        }));
        report.Line(Invariant($"{NewCharacters} players signed in and made a character in {watch.Elapsed.TotalSeconds:F1} s (promised: 10 s)"));
    }

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
