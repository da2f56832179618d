using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Bench.Bodies;
using Engine;
using Gallery;
using Gallery.Widgets;
using Game;

namespace Bench;

/// <summary>
/// What pooled objects cost beside new copies: each effect of the game, and a body. A process that had made copies before would take the way
/// back into a pool for a rare one, and be slow on it.
/// </summary>
[Bench("pools")]
public static class Pools
{
    private const string Copied = "copied", Pooled = "pooled";

    /// <summary>How many objects come and go between two frames.</summary>
    private const int InAFrame = 50;

    /// <summary>Enough that each measured time holds its share of clearing away what the copies leave behind.</summary>
    private const int Frames = 500;

    private static readonly RecycleObject[] s_crowd = new RecycleObject[InAFrame];

    public static void Run(Report report)
    {
        if (Apart.Part is { } part) Measure(report, part);
        else Compare(report);
    }

    private static void Compare(Report report)
    {
        var copied = MeasureApart(Copied);
        foreach (var (name, (use, inCrowd)) in MeasureApart(Pooled))
        {
            report.Ratio($"{name}, pooled against copied", new Figure(use, 0), new Figure(copied[name].Use, 0), 0.1);
            report.Line($"    {use:F0} ns against {copied[name].Use:F0}; {InAFrame} at once that live through a frame: {inCrowd:F0} against {copied[name].InCrowd:F0}");
        }
    }

    /// <summary>Nanoseconds for each name.</summary>
    private static Dictionary<string, (double Use, double InCrowd)> MeasureApart(string part) =>
        Apart.Measure("pools", part).Select(line => line.Split('\t')).Where(line => line.Length == 3).ToDictionary(
            line => line[0], line => (double.Parse(line[1], CultureInfo.InvariantCulture), double.Parse(line[2], CultureInfo.InvariantCulture)));

    private static void Measure(Report report, string part)
    {
        using var host = Undrawn.Open();
        Client.StartManagers();
        // The screens would only add the same to every frame.
        Global.UIManager.RootObject!.SetActive(false);
        // Without room in its pool, whatever comes back is destroyed, and each use begins with a new copy.
        if (part == Copied) RecycleManager.MaxPerRecycleObjectCount = -1;

        // As a loaded template does, they sleep although their copies wake.
        var store = new SceneObject("Templates");
        store.SetActive(false);
        foreach (var file in Directory.GetFiles(Options.Content, "fx_*.template", SearchOption.AllDirectories))
            Assets.Load<SceneObject>(Path.ChangeExtension(Path.GetRelativePath(Options.Content, file), null))!.Copy(store.Transform);
        Mannequin.Make(0).Animator.Owner.Transform.SetParent(store.Transform);

        foreach (var template in store.Transform.Children)
        {
            template.Owner.EnsureComponent<RecycleObject>()._type = RecycleObjectType.SceneObjectInstance;
            var (use, inCrowd) = (TimeUse(report, template.Owner), TimeInCrowd(template.Owner));
            Console.WriteLine(FormattableString.Invariant($"{template.Name}\t{use}\t{inCrowd}"));
        }
    }

    /// <summary>What each use adds to a frame in which the object was used before: the frame itself is not part of it.</summary>
    private static double TimeUse(Report report, SceneObject template)
    {
        var once = report.Time("a frame with one use", () => TakeAndReturn(template, 1), Frames);
        var often = report.Time("a frame with many more", () => TakeAndReturn(template, 1 + InAFrame), Frames);
        return (often - once).Milliseconds * 1_000_000 / InAFrame / Frames;
    }

    private static void TakeAndReturn(SceneObject template, int times)
    {
        for (var frame = 0; frame < Frames; frame++)
        {
            for (var i = 0; i < times; i++) Take(template).Destroy(true);
            Host.Current.Tick();
        }
    }

    /// <summary>What it costs to take and return one of many that are there at the same time; the frames are not counted.</summary>
    private static double TimeInCrowd(SceneObject template)
    {
        var rounds = new double[15];
        foreach (ref var round in rounds.AsSpan())
        {
            for (var frame = 0; frame < Frames; frame++)
            {
                var start = Stopwatch.GetTimestamp();
                foreach (ref var one in s_crowd.AsSpan()) one = Take(template);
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
}
