/*
 * Opens an undrawn host, logs in offline, enters the field and times the frames of a staged brawl
 * there. The order in Run matters: tables and login are finished before the field is asked for,
 * and the Melee is built only once the level stands, since it takes its game manager from there.
 * Waiting is done by moving the host on frame by frame. Measure then reports the median, the
 * allocation and two 99th percentiles.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Engine.Backend.Null;
using Gallery;
using Gallery.Bodies;
using Game;
using Game.Tests.World.Commanders;
using Game.Tests.World.Towns;

namespace Bench.Fight;

/// <summary>
/// Twenty players and sixty monsters in one picture of the Salt Flats, all fighting, the own character with them: what a frame costs without
/// the drawing driver.
/// </summary>
[Bench("fight")]
internal static class FightBench
{
    private const int Players = 19, Monsters = 60, WarmUp = 9000, Measured = 3000;
    private const int SaltFlats = 1101;
    private const double LongestFrame = 8;

    private static readonly Vector3 s_place = new(18, 0, 2);

    public static void Run(Report report)
    {
        // Without the bundles folder the run ends here with a failure line, and the report does
        // not count as having measured.
        if (!Directory.Exists(Path.Combine(Options.Content, "bundles")))
        {
            report.MeasureNothing("The content is not compiled.");
            return;
        }
        using var host = Undrawn.Open();
        Troupe.Gather();
        Finish(host, Meadow.ReadTables());
        Finish(host, OfflineLogin.Enter());
        GoToField(host);
        Measure(host, report);
    }

    private static void GoToField(Host host)
    {
        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        // One frame runs before the first check, and the wait ends only when both the id and the
        // town state agree.
        do host.Run(1);
        while (Global.GameManager.IngameSetting.IngameID != SaltFlats || !OfflineLogin.IsInTown);
        // This program would have to think for the field's own monsters, which a service does else.
        foreach (var monster in Level.Instance.CommanderMgr!.GetCommanders().FindAll(static one => one.IsMonster))
            Level.Instance.BaseGameMgr!.OnNetRemove(monster.NetworkSceneId, true);
        HoldWeather();
        Level.Instance.CommanderMgr.m_spPlayer!.SetPositionAndRotation(s_place, Maths.Rotation.FromEuler(0, -90));
    }

    /// <summary>Else it would rain by chance, in one run and not in the next.</summary>
    private static void HoldWeather()
    {
        var place = Scenes.FindComponent<UpdateEnvironment>()!;
        place.weatherExchangeInterval = 0;
        place.ClearUp();
    }

    private static void Measure(Host host, Report report)
    {
        // The rows begin two units from the character and lead away along -x: the last fighter,
        // number 78, is in row 7, at 16 - 7 * 1.5 = 5.5.
        var melee = new Melee(s_place - new Vector3(2, 0, 0), Players, Monsters);
        ((NullWindow)host.Settings.Window).Press(Key.Space);
        for (var i = 0; i < WarmUp; i++) Step();
        var (times, work) = (new double[Measured], new double[Measured]);
        // The clock's first use is the measurement's own.
        _ = ThreadClock.Milliseconds;
        // Read after both arrays exist, so that they do not count; it sees this thread's bytes
        // alone.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Measured; i++)
        {
            var (start, begun) = (Stopwatch.GetTimestamp(), ThreadClock.Milliseconds);
            Step();
            (times[i], work[i]) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, ThreadClock.Milliseconds - begun);
        }
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        // Each array is sorted by itself, so an index no longer means the same frame in both. Of
        // 3000 values, 1500 is the median and 2970 leaves 29 above it.
        Array.Sort(times);
        Array.Sort(work);
        report.Line(FormattableString.Invariant($"{melee.All.Count(static one => one.IsRender)} of {Players + Monsters} others are seen: median frame {times[Measured / 2]:F2} ms"));
        report.Line($"allocated in all {Measured} frames: {allocated} B, promised 0: {(allocated == 0 ? "holds" : "MISSED")}");
        report.Limit("frame at the 99th percentile", times[Measured * 99 / 100], LongestFrame, "ms");
        report.Limit("the same without what others do on this machine", work[Measured * 99 / 100], LongestFrame, "ms");

        void Step()
        {
            melee.Step();
            host.Tick();
        }
    }

    private static void Finish(Host host, System.Collections.IEnumerator steps)
    {
        // The loop ticks the host until the routine reports that it is done.
        var routine = Global.StartRoutine(steps)!;
        while (!routine.Done) host.Tick();
    }
}
