using System.Numerics;
using Engine;
using Game;

namespace Bench;

/// <summary>What the client's services cost: pooled objects, events, and driving all managers when there is nothing to do.</summary>
[Bench("app")]
public static class App
{
    private const int Many = 1000;

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings());
        var root = new SceneObject("Global");
        root.AddComponent<AttributionManagerSetting>();
        root.AddComponent<CaptchaManagerSetting>();
        root.AddComponent<EnvironmentSettingManagerSetting>();
        host.Tick();
        var empty = report.Time("a frame without managers", () => host.Tick());
        root.AddComponent<Global>();
        host.Tick();
        var idle = report.Time("a frame with all managers idle", () => host.Tick());
        report.Line($"driving them costs {idle.Milliseconds - empty.Milliseconds:F4} ms, promised below 0.05, and allocates {idle.BytesPerOperation:F0} bytes");

        Pools(report);
        Events(report);
    }

    private static void Pools(Report report)
    {
        var effect = Effect();
        var copied = report.Time("copy an effect of five parts and destroy it", () =>
        {
            for (var i = 0; i < Many; i++) EngineObject.DestroyNow(effect.Copy(Vector3.One, Quaternion.Identity));
        }, Many);
        var pooled = report.Time("take it from its pool and return it", () =>
        {
            for (var i = 0; i < Many; i++)
                Global.RecycleManager.GetInstance(effect, Vector3.One, Quaternion.Identity, null, activate: true)!.Destroy(true);
        }, Many);
        report.Ratio("pooled against copied", pooled, copied, 0.1);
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
        report.Time("an event with ten listeners", () =>
        {
            for (var i = 0; i < Many; i++) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods, arguments);
        }, Many);
        GC.KeepAlive(heard);
    }

    private static SceneObject Effect()
    {
        // As a loaded template does, it sleeps although its copies wake.
        var store = new SceneObject("Templates");
        store.SetActive(false);
        var effect = new SceneObject("FX_Spark", store.Transform);
        effect.AddComponent<FxRoot>();
        effect.AddComponent<AudioSource>();
        effect.AddComponent<RecycleObject>()._type = RecycleObjectType.SceneObjectInstance;
        for (var i = 0; i < 3; i++) new SceneObject("Particles", effect.Transform).AddComponent<Particles>();
        new SceneObject("Flash", effect.Transform).AddComponent<MeshRenderer>();
        return effect;
    }
}
