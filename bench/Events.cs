/*
 * Registers ten listeners for one event and times a batch of 1000 triggers, from which the report
 * takes time and bytes for a single one.
 */
using Engine;
using Gallery;
using Gallery.Widgets;
using Game;

namespace Bench;

/// <summary>What it costs to tell ten listeners of an event.</summary>
[Bench("events")]
public static class Events
{
    private const int Many = 1000;

    public static void Run(Report report)
    {
        using var host = Undrawn.Open();
        Client.StartManagers();
        var heard = 0;
        for (var i = 0; i < 10; i++)
        {
            // A copy for each turn; captured directly, i would be one variable shared by all ten.
            var listener = i;
            Global.EventTriggerManager.AddListener(_ => heard += listener, QXEventTriggerType.UpdateGoods);
        }
        // Made once outside the timed action, so that its allocation is not counted.
        object[] arguments = [1];
        var told = report.Time("an event with ten listeners", () =>
        {
            for (var i = 0; i < Many; i++) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods, arguments);
        }, Many);
        report.Line($"it allocates {told.BytesPerOperation:F0} B, promised none: {(told.BytesPerOperation == 0 ? "holds" : "MISSED")}");
        GC.KeepAlive(heard);
    }
}
