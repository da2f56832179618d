using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

public class TwoProcessTests
{
    [Fact]
    public void ACallAllocatesItsResponseObjectOnly() => Run(async (_, proxy, _) =>
    {
#if DEBUG
        const int PerAwait = 64; // An unoptimised build boxes the awaiter.
#else
        const int PerAwait = 0;
#endif
        const int InFlight = 200, Rounds = 40, SmallestObject = 24;
        var before = GC.GetAllocatedBytesForCurrentThread();
        GC.KeepAlive(new EchoPrx.TwowayResponseObject_Repeat__());
        var response = GC.GetAllocatedBytesForCurrentThread() - before;

        // The first rounds fill the pools, and code that the runtime has not optimised yet boxes:
        // on a busy machine both take their time. A call that always allocates one more object never gets below the limit.
        var (least, limit) = (double.MaxValue, response + PerAwait + SmallestObject * 0.9);
        for (var round = 0; round < 30 && least > limit; round++)
        {
            if (round > 0) await Task.Delay(100);
            before = GC.GetTotalAllocatedBytes(precise: true);
            await Task.WhenAll(Enumerable.Range(0, InFlight).Select(_ => CallRepeatedly()));
            least = Math.Min(least, (double)(GC.GetTotalAllocatedBytes(precise: true) - before) / InFlight / Rounds);
        }
        Assert.InRange(least, response, limit);

        async Task CallRepeatedly()
        {
            for (var i = 0; i < Rounds; i++) await proxy.Repeat(i, "");
        }
    });

    [Fact]
    public void PushesAndRepliesOfAnotherProcessKeepTheirOrder() => Run(async (_, proxy, adapter) =>
    {
        var seen = new List<int>();
        await proxy.Watch(adapter.Add(new Watcher(number => seen.Add(number))));
        var calls = Enumerable.Range(0, 500).Select(async number =>
        {
            proxy.Note(number * 2);
            seen.Add((await proxy.Repeat(number * 2 + 1, "")).ret__);
        });
        await Task.WhenAll(calls);
        Assert.Equal(Enumerable.Range(0, 1000), seen);
    });

    [Fact]
    public void EveryCallEndsWhenTheServerDies() => Run(async (server, proxy, _) =>
    {
        var calls = Enumerable.Range(0, 100).Select(_ => proxy.Ignore().AsTask()).ToArray();
        await proxy.Repeat(1, "the calls before have arrived");
        server.Kill();
        foreach (var call in calls) await Assert.ThrowsAsync<ConnectLostException>(() => call.WaitAsync(TimeSpan.FromSeconds(30)));
    });

    private static void Run(Func<ServerProcess, EchoPrx, ObjectAdapter, Task> test) => DispatchLoop.Run(async () =>
    {
        using var server = new ServerProcess();
        var communicator = new Communicator(5, false, "client");
        var adapter = communicator.CreateObjectAdapter("tcp: 1");
        await test(server, await Pair.Connect(adapter, server.Endpoint), adapter);
        communicator.Destroy();
    });
}
