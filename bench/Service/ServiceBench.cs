/*
 * Measures how long a move of one player takes to reach the others, and the load on the service
 * while monsters are about. Play brings twenty players into one field and calls Measure twice,
 * keeping only the second result. Measure sends moves in step with the clock and matches each
 * relayed move with its sending time by a number carried in the heading.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using MultiGame;
using Service.Tests;
using ZozivuVIR;

namespace Bench;

/// <summary>Twenty players who move and fight in one field among a hundred monsters that hunt them, served by one process.</summary>
[Bench("service")]
public static class ServiceBench
{
    private const int Players = 20, MessagesPerSecond = 10, WarmUp = 3, Seconds = 10;

    public static void Run(Report report)
    {
        var data = Directory.CreateTempSubdirectory("service-bench").FullName;
        using (var service = new ServiceProcess(data)) DispatchLoop.Run(() => Play(service, report));
        Directory.Delete(data, recursive: true);
    }

    private static async Task Play(ServiceProcess service, Report report)
    {
        var players = new List<TestClient>();
        for (var i = 0; i < Players; i++)
        {
            players.Add(await TestClient.Play(service, $"player{i}"));
            await players[i].Enter(Arena.Crowd);
        }
        await Measure(service, players, WarmUp);
        var (delays, load) = await Measure(service, players, Seconds);
        foreach (var player in players) player.Dispose();

        delays.Sort();
        // Each move should reach the 19 others, and one message in ten is a stroke instead of a
        // move: 20 x 19 x 9 x 10 = 34,200.
        var expected = Players * (Players - 1) * (MessagesPerSecond - 1) * Seconds;
        report.Line(Invariant($"{Players} players, {MessagesPerSecond} messages a second each: {delays.Count} of {expected} relayed moves arrived"));
        report.Line(Invariant($"a relayed move takes {delays[delays.Count / 2]:F0} ms, 99 of 100 at most {delays[delays.Count * 99 / 100]:F0} ms (promised: 80 ms)"));
        report.Line(Invariant($"the service used {load:P0} of one core (promised: less than one)"));
    }

    /// <summary>The delays of all relayed moves in milliseconds, and the share of a core that the service took.</summary>
    private static async Task<(List<double> Delays, double Load)> Measure(ServiceProcess service, List<TestClient> players, int seconds)
    {
        // The list of sending times is new for each measurement, and so the numbers in the
        // headings start again at 0.
        var (sent, delays) = (new List<long>(), new List<double>());
        // The heading tells which message it is.
        MultiGame.ClientCallbackDisp_.Delegate_Transform__ hear = (transform, _) => delays.Add(Stopwatch.GetElapsedTime(sent[(int)transform.radY]).TotalMilliseconds);
        foreach (var player in players) player.FieldPushes.Transform_Callback__ += hear;
        var (time, watch) = (service.ProcessorTime, Stopwatch.StartNew());
        for (var step = 0; step < seconds * MessagesPerSecond; step++)
        {
            foreach (var player in players)
            {
                var id = player.Me.networkSceneID;
                // The first step of each second touches up to four monsters and strikes, and sends
                // no move. That is why nine moves a second are expected.
                if (step % MessagesPerSecond == 0)
                {
                    foreach (var monster in player.Objects.OfType<NetMonster>().Take(4)) player.Touch(monster.networkSceneID);
                    player.Field.NormalAttack(id, -1, Arena.Stroke);
                    continue;
                }
                // The time must be in the list before the move is sent, as its index travels
                // along. The third move carries 2.
                sent.Add(Stopwatch.GetTimestamp());
                player.Field.Transform(new TransformInfo(id, new Vector3(step % 5, 0, 3), Vector3.UnitX, sent.Count - 1));
            }
            // Counted from the start and not from the last step, so that delays do not add up.
            var due = TimeSpan.FromSeconds((step + 1.0) / MessagesPerSecond);
            if (due > watch.Elapsed) await Task.Delay(due - watch.Elapsed);
        }
        // Taken before the wait below, so that idle time does not lower the load.
        var load = (service.ProcessorTime - time) / watch.Elapsed;
        // Gives the last moves time to arrive before the handlers are removed.
        await Task.Delay(200);
        foreach (var player in players) player.FieldPushes.Transform_Callback__ -= hear;
        return (delays, load);
    }

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
