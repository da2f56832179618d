using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Engine;
using Engine.Backend.Null;
using Gallery;
using Gallery.Bodies;
using Game;
using Game.Tests.World.Commanders;
using Game.Tests.World.Towns;
using MultiGame;

namespace Bench.Town;

/// <summary>
/// A crowded town: the player runs on the quay, half of the others are on their way, too. What a frame costs without the drawing driver, how
/// long the way in takes, and the memory of it all.
/// </summary>
[Bench("town")]
internal static class TownBench
{
    private const int Characters = 60, WarmUp = 6000, Measured = 3000;
    private const double LongestFrame = 8, LongestEntry = 3, MostMemory = 700, MostOfTheService = 300;
    private const int UpperTown = 1002, Harbour = 1001;

    public static void Run(Report report)
    {
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles")))
        {
            report.MeasureNothing("The content is not compiled.");
            return;
        }
        MeasureClient(report);
        report.Limit($"memory of the service with {Characters} players", TownService.MeasureMegabytes(Harbour, Characters), MostOfTheService, "MB");
    }

    private static void MeasureClient(Report report)
    {
        using var host = Undrawn.Open();
        Troupe.Gather();
        Finish(host, Meadow.ReadTables());
        Finish(host, OfflineLogin.Enter());
        MeasureEntries(host, report);
        Crowd();
        MeasureFrames(host, report);
        using var process = Process.GetCurrentProcess();
        report.Limit("memory of the client", process.PeakWorkingSet64 / 1048576.0, MostMemory, "MB");
    }

    /// <summary>The first time through each gate, when nothing of the town behind it is known.</summary>
    private static void MeasureEntries(Host host, Report report)
    {
        foreach (var zone in (int[])[UpperTown, Harbour])
        {
            var start = Stopwatch.GetTimestamp();
            Main.Instance.RequestJoinWorld(eWorldType.Town, zone, 0, 0);
            // At the pace at which the game runs.
            do host.Run(1);
            while (Global.GameManager.IngameSetting.IngameID != zone || !OfflineLogin.IsInTown);
            report.Limit($"entering zone {zone}", Stopwatch.GetElapsedTime(start).TotalSeconds, LongestEntry, "s");
        }
    }

    /// <summary>Fills the square with other players until there are enough characters.</summary>
    private static void Crowd()
    {
        var newcomers = new Newcomers(lastId: 500_000);
        var others = Characters - Level.Instance.CommanderMgr!.GetCommanders().Count;
        for (var i = 0; i < others; i++)
        {
            var place = new Vector3(i % 10 * 2.5f - 12, 0, 14 + i / 10 * 2.5f);
            var player = newcomers.PlayerOf(Troupe.Classes[i % Troupe.Classes.Length], place, i * 37, i % 3 + 1);
            player.CharacterUID = (ulong)(player.networkSceneID * 10L);
            Level.Instance.BaseGameMgr!.OnNetJoinPlayer(player);
            if (i % 2 == 0) Pace(player.networkSceneID, place);
        }
    }

    /// <summary>Sends somebody to and fro for as long as the measurement may last.</summary>
    private static void Pace(int id, Vector3 place)
    {
        var way = new Position[120];
        for (var i = 0; i < way.Length; i++) way[i] = new Position(place + new Vector3(0, 0, i % 2 * 6), i % 2 * MathF.PI);
        var start = NetworkDevice.Now;
        NetworkSceneTransform.HandleProcessPathListMove(
            new PathListTranform(id, way, CharacterAnimatorHash.Run, start.Ticks, start.AddSeconds(way.Length * 2).Ticks));
    }

    private static void MeasureFrames(Host host, Report report)
    {
        ((NullWindow)host.Settings.Window).Press(Key.W);
        // Ten minutes, in which the people say each line and make each gesture: the first time of either takes memory.
        for (var i = 0; i < WarmUp; i++) host.Tick(ticks: 6);
        var times = new double[Measured];
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Measured; i++)
        {
            var start = Stopwatch.GetTimestamp();
            host.Tick();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);
        report.Line(FormattableString.Invariant($"{Level.Instance.CommanderMgr!.GetCommanders().Count} characters: median frame {times[Measured / 2]:F2} ms"));
        report.Line($"allocated in all {Measured} frames: {allocated} B, promised 0: {(allocated == 0 ? "holds" : "MISSED")}");
        report.Limit("frame at the 99th percentile", times[Measured * 99 / 100], LongestFrame, "ms");
    }

    private static void Finish(Host host, IEnumerator steps)
    {
        var routine = Global.StartRoutine(steps)!;
        while (!routine.Done) host.Tick();
    }
}
