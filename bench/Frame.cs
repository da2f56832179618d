using Engine;
using Game;

namespace Bench;

/// <summary>What the managers cost in a frame in which nothing happens.</summary>
[Bench("frame")]
public static class Frame
{
    public static void Run(Report report)
    {
        using var empty = new Host(new HostSettings());
        var bare = report.Time("a frame without managers", () => empty.Tick());
        empty.Dispose();

        using var host = new Host(new HostSettings());
        QXLoginManager.enabled = false;
        var root = new SceneObject("Global");
        root.AddComponent<AdjustManagerSetting>();
        root.AddComponent<CaptchaManagerSetting>();
        root.AddComponent<Global>();
        var driven = report.Time("a frame with all managers idle", () => host.Tick());
        var cost = driven.Milliseconds - bare.Milliseconds;
        report.Line($"the managers cost {cost * 1000:F2} us and {driven.BytesPerOperation - bare.BytesPerOperation:F0} B a frame, promised at most 50 us and 0 B");
    }
}
