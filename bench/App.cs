using System.Diagnostics;
using System.Numerics;
using Bench.Bodies;
using Engine;
using Gallery;
using Gallery.Widgets;
using Game;

namespace Bench;

/// <summary>What pooled objects cost beside new copies, and what an event costs.</summary>
[Bench("app")]
public static class App
{
    private const int Many = 1000;

    /// <summary>How many objects come and go between two frames.</summary>
    private const int InAFrame = 50;

    /// <summary>Enough that each measured time holds its share of clearing away what the copies leave behind.</summary>
    private const int Frames = 100;

    private static readonly RecycleObject[] s_crowd = new RecycleObject[InAFrame];

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings { ContentFolder = Options.Content });
        Client.StartManagers();
        // The screens would only add the same to every frame.
        Global.UIManager.RootObject!.SetActive(false);

        // As a loaded template does, they sleep although their copies wake.
        var store = new SceneObject("Templates");
        store.SetActive(false);
        var effects = Directory.GetFiles(Options.Content, "fx_*.template", SearchOption.AllDirectories).Select(Load).ToArray();
        Compare(report, $"the game's {effects.Length} effects", effects, store.Transform);
        Compare(report, "bodies", [Mannequin.Make(0).Animator.Owner], store.Transform);
        Events(report);
    }

    private static SceneObject Load(string file) =>
        Assets.Load<SceneObject>(Path.ChangeExtension(Path.GetRelativePath(Options.Content, file), null))!.Copy();

    private static void Compare(Report report, string what, SceneObject[] templates, Transform store)
    {
        foreach (var template in templates)
        {
            template.Transform.SetParent(store);
            template.EnsureComponent<RecycleObject>()._type = RecycleObjectType.SceneObjectInstance;
        }
        // Without room in its pool, whatever comes back is destroyed, and each use begins with a new copy.
        var room = RecycleManager.MaxPerRecycleObjectCount;
        RecycleManager.MaxPerRecycleObjectCount = -1;
        var copied = TimeUse(report, $"{what}, copied anew", templates);
        var copiedCrowd = TimeCrowd(templates);
        RecycleManager.MaxPerRecycleObjectCount = room;
        var pooled = TimeUse(report, $"{what}, from their pools", templates);
        var pooledCrowd = TimeCrowd(templates);
        report.Ratio("pooled against copied", pooled, copied, 0.1);
        report.Line($"{InAFrame} at once that live through a frame: {pooledCrowd:F0} ns each against {copiedCrowd:F0}, {pooledCrowd / copiedCrowd:F2} times");
    }

    /// <summary>What each use adds to a frame in which the object was used before: the frame itself is not part of it.</summary>
    private static Figure TimeUse(Report report, string what, SceneObject[] templates)
    {
        var once = report.Time($"a frame with {what}", () => TakeAndReturn(templates, 1), Frames);
        var often = report.Time($"as often as {1 + InAFrame} times", () => TakeAndReturn(templates, 1 + InAFrame), Frames);
        var added = often - once;
        report.Line($"each use more costs {added.Milliseconds * 1_000_000 / InAFrame / Frames / templates.Length:F1} ns");
        return added;
    }

    private static void TakeAndReturn(SceneObject[] templates, int times)
    {
        for (var frame = 0; frame < Frames; frame++)
        {
            foreach (var template in templates)
                for (var i = 0; i < times; i++) Take(template).Destroy(true);
            Host.Current.Tick();
        }
    }

    /// <summary>Nanoseconds to take and return one of many that are there at the same time; the frames are not counted.</summary>
    private static double TimeCrowd(SceneObject[] templates)
    {
        var rounds = new double[15];
        foreach (ref var round in rounds.AsSpan())
        {
            for (var frame = 0; frame < Frames; frame++)
            {
                var start = Stopwatch.GetTimestamp();
                for (var i = 0; i < InAFrame; i++) s_crowd[i] = Take(templates[i % templates.Length]);
                round += Stopwatch.GetTimestamp() - start;
                Host.Current.Tick();
                start = Stopwatch.GetTimestamp();
                foreach (var one in s_crowd) one.Destroy(true);
                round += Stopwatch.GetTimestamp() - start;
                Host.Current.Tick();
            }
        }
        Array.Sort(rounds);
        return rounds[rounds.Length / 2] / Stopwatch.Frequency * 1_000_000_000 / Frames / InAFrame;
    }

    private static RecycleObject Take(SceneObject template) =>
        Global.RecycleManager.GetInstance(template, Vector3.One, Quaternion.Identity, null, activate: true)!;

    private static void Events(Report report)
    {
        var heard = 0;
        for (var i = 0; i < 10; i++)
        {
            var listener = i;
            Global.EventTriggerManager.AddListener(_ => heard += listener, QXEventTriggerType.UpdateGoods);
        }
        object[] arguments = [1];
        var told = report.Time("an event with ten listeners", () =>
        {
            for (var i = 0; i < Many; i++) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods, arguments);
        }, Many);
        report.Line($"it allocates {told.BytesPerOperation:F0} B, promised none: {(told.BytesPerOperation == 0 ? "holds" : "MISSED")}");
        GC.KeepAlive(heard);
    }
}
