using System.Diagnostics;
using ZozivuVIR;

namespace Rpc.Tests;

public class LimitTests
{
    [Fact]
    public void WhoeverSendsTooMuchIsReadLater() => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair(limits: new PeerLimits { MessagesPerSecond = 200, MessagesAtOnce = 100 });
        var start = Stopwatch.GetTimestamp();
        var hasty = await pair.Connect();
        for (var i = 0; i < 300; i++) hasty.Note(i);

        var patient = await Pair.Connect(new Communicator(1, false, "other").CreateObjectAdapter("tcp: 1"), pair.Endpoint);
        Assert.InRange((await patient.CountNotes()).ret__, 0, 250);
        Assert.Equal(300, (await hasty.CountNotes()).ret__);
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0.9, 30);

        // A long message counts as many.
        start = Stopwatch.GetTimestamp();
        await hasty.Repeat(1, new string('a', 200_000));
        await hasty.Repeat(2, "");
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0.4, 30);
    });

    [Fact]
    public void FaultsOfOnePeerFillNoLog() => DispatchLoop.Run(async () =>
    {
        using var errors = new LoggedErrors();
        using var pair = new Pair(limits: new PeerLimits { LogLinesPerMinute = 5 });
        var proxy = await pair.Connect();
        for (var i = 0; i < 50; i++) await proxy.Fail();
        Assert.Equal(5, errors.Texts.Count);
        await (await Pair.Connect(new Communicator(1, false, "other").CreateObjectAdapter("tcp: 1"), pair.Endpoint)).Fail();
        Assert.Equal(6, errors.Texts.Count);
    });

    [Fact]
    public void ABurstLeavesNoMemoryBehind() => DispatchLoop.Run(async () =>
    {
        const int Burst = 200_000;
        using var pair = new Pair();
        var proxy = await pair.Connect();
        await proxy.CountNotes();
        var before = GC.GetTotalMemory(forceFullCollection: true);
        for (var i = 0; i < Burst; i++) proxy.Note(i);
        // Everything arrives while the main thread is busy.
        Thread.Sleep(1000);
        Assert.Equal(Burst, (await proxy.CountNotes()).ret__);
        await Task.Delay(50);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 20 << 20);
    });

    [Fact]
    public void AMessageThatIsTooLongIsToldToItsSender() => DispatchLoop.Run(async () =>
    {
        using var errors = new LoggedErrors();
        using var pair = new Pair();
        var proxy = await pair.Connect();
        var failure = await Assert.ThrowsAsync<InvalidOperationException>(async () => await proxy.Repeat(1, new string('a', 262_111)));
        Assert.Contains("too long", failure.Message);
        Assert.Contains("Repeat is not sent", Assert.Single(errors.Texts));
        Assert.Equal(2, (await proxy.Repeat(2, "")).ret__);
    });
}
