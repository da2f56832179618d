/*
 * Times a tick of a bare host and one with the managers started, and takes the difference as the
 * managers' cost.
 */
using Engine;
using Gallery;
using Gallery.Widgets;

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

        using var host = Undrawn.Open();
        Client.StartManagers();
        var driven = report.Time("a frame with all managers idle", () => host.Tick());
        // Only the time is a difference, turned from ms to us; the bytes are those of the whole
        // driven frame.
        var (micros, bytes) = ((driven.Milliseconds - bare.Milliseconds) * 1000, driven.BytesPerOperation);
        report.Line($"the managers cost {micros:F2} us and {bytes:F0} B a frame, promised at most 50 us and 0 B: {(micros <= 50 && bytes == 0 ? "holds" : "MISSED")}");
    }
}
