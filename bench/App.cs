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

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings { ContentFolder = Options.Content });
        Client.StartManagers();
        // The screens would only add the same to every frame.
        Global.UIManager.RootObject!.SetActive(false);

        // As a loaded template does, they sleep although their copies wake.
        var store = new SceneObject("Templates");
        store.SetActive(false);
        var frame = report.Time("a frame in which nothing happens", () => Host.Current.Tick());
        Compare(report, "an effect", Effect(), store.Transform, frame);
        Compare(report, "a body", Mannequin.Make(0).Animator.Owner, store.Transform, frame);
        Events(report);
    }

    private static void Compare(Report report, string what, SceneObject template, Transform store, Figure frame)
    {
        template.Transform.SetParent(store);
        template.AddComponent<RecycleObject>()._type = RecycleObjectType.SceneObjectInstance;
        // Without room in its pool, whatever comes back is destroyed, and each use begins with a new copy.
        var room = RecycleManager.MaxPerRecycleObjectCount;
        RecycleManager.MaxPerRecycleObjectCount = -1;
        var copied = report.Time($"use {what} once, copied anew", () => TakeAndReturn(template), InAFrame);
        RecycleManager.MaxPerRecycleObjectCount = room;
        var pooled = report.Time($"use {what} once, from its pool", () => TakeAndReturn(template), InAFrame);
        report.Ratio("pooled against copied, frames left out", pooled - frame, copied - frame, 0.1);
    }

    private static void TakeAndReturn(SceneObject template)
    {
        for (var i = 0; i < InAFrame; i++)
            Global.RecycleManager.GetInstance(template, Vector3.One, Quaternion.Identity, null, activate: true)!.Destroy(true);
        Host.Current.Tick();
    }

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

    private static SceneObject Effect()
    {
        var effect = new SceneObject("FX_Spark");
        effect.AddComponent<FxRoot>();
        effect.AddComponent<AudioSource>();
        for (var i = 0; i < 3; i++) new SceneObject("Particles", effect.Transform).AddComponent<Particles>();
        new SceneObject("Flash", effect.Transform).AddComponent<MeshRenderer>();
        return effect;
    }
}
