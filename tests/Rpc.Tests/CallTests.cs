/*
 * Checks what a caller sees of calls over a real connection: order, replies, exceptions, lost
 * connections and size limits. Nearly all tests go through Run, which gives each its own connected
 * pair inside the dispatch loop. They call through an EchoPrx and look at the reply, at the
 * exception thrown, or at what the proxy's exception hook was given.
 */
using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

public class CallTests
{
    [Fact]
    public void CallsRepliesAndPushesKeepTheirOrderOnTheMainThread() => Run(async pair =>
    {
        var main = Environment.CurrentManagedThreadId;
        var seen = new List<string>();
        var proxy = await pair.Connect();
        var watcher = new Watcher(number => seen.Add($"push {number}"));
        // The watcher has to be registered before the first Note, or its push would have nowhere
        // to go.
        await proxy.Watch(pair.ClientAdapter.Add(watcher));

        var calls = Enumerable.Range(0, 200).Select(async number =>
        {
            proxy.Note(number);
            var reply = await proxy.Repeat(number, $"text {number}");
            Assert.Equal((number, $"text {number}"), (reply.ret__, reply.text));
            Assert.Equal(main, Environment.CurrentManagedThreadId);
            seen.Add($"reply {number}");
        });
        // The sequence is lazy, so the calls start here one after another. Each sends its Note and
        // its Repeat before it first waits, which is what fixes the order expected below.
        await Task.WhenAll(calls);

        Assert.Equal(Enumerable.Range(0, 200).SelectMany(number => new[] { $"push {number}", $"reply {number}" }), seen);
    });

    [Fact]
    public void AReplySentLaterReachesItsOwnCall() => Run(async pair =>
    {
        var proxy = await pair.Connect();
        // Sent first but answered last, so a reply must be matched to its call and not to the
        // order of arrival.
        var later = proxy.RepeatLater(1, "later");
        var soon = proxy.Repeat(2, "soon");
        Assert.Equal("soon", (await soon).text);
        Assert.Equal("later", (await later).text);
    });

    [Fact]
    public void AnExceptionOfTheServerReachesTheHookAndTheCallerGetsDefaults() => Run(async pair =>
    {
        var failures = new List<string>();
        var proxy = await pair.Connect();
        proxy._afterInvokeException = (operation, exception) => failures.Add($"{operation}: {exception.Message}");

        Assert.Equal(0, (await proxy.Fail()).ret__);
        // Gives the hook its turn on the loop before its result is read; the caller may be resumed
        // first.
        await Task.Yield();
        Assert.Equal(["Fail: refused"], failures);
    });

    [Fact]
    public void TheFirstAnswerCounts() => Run(async pair =>
    {
        var proxy = await pair.Connect();
        for (var i = 0; i < 3; i++)
        {
            // The failure that follows the answer must neither replace it nor end up as the reply
            // to the next call.
            var first = proxy.AnswerThenFail();
            var next = proxy.Repeat(i, "next");
            Assert.Equal("answered", (await first).text);
            Assert.Equal((i, "next"), ((await next).ret__, next.Result.text));
        }
    });

    [Fact]
    public void ACallToAnObjectThatIsNotThereTellsWhichOne() => Run(async pair =>
    {
        Exception? failure = null;
        var proxy = await pair.Connect();
        // Keeps the connection but addresses object 99, which the server does not have.
        proxy.CopyFrom__(proxy.Transceiver, proxy.Endpoint.For(99, 1), false);
        proxy._afterInvokeException = (_, exception) => failure = exception;

        Assert.Equal(0, (await proxy.Repeat(1, "")).ret__);
        await Task.Yield();
        Assert.Equal(99u, Assert.IsType<ObjectNotExistException>(failure).Name);
    });

    [Fact]
    public void APingIsAnsweredWhateverTheKey() => Run(async pair =>
    {
        var proxy = await pair.Connect();
        // The key is now wrong by one, yet a ping must still be answered.
        proxy.CopyFrom__(proxy.Transceiver, proxy.Endpoint.For(proxy.ServantId, proxy.Key + 1), false);
        var answer = await proxy.Ping();
        Assert.Equal((true, EchoPrx.InterfaceId), (answer.ret__, answer.IFaceId__));
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALostCallThrowsOrGivesDefaultsByItsInterface(bool tellsOfLoss) => Run(async pair =>
    {
        var proxy = await pair.Connect(tellsOfLoss);
        // A reply that ends too early fails only its own call; the connection is used again in the
        // next line.
        await Expect<EndOfStreamException>(proxy.AnswerHalf());
        // Has to be under way before the connection is closed: a waiting call is lost, whereas one
        // begun afterwards is an invalid operation.
        var waiting = proxy.Ignore();
        proxy.Transceiver!.Dispose();
        await Expect<ConnectLostException>(waiting);
        await Expect<InvalidOperationException>(proxy.Repeat(1, "closed"));

        async Task Expect<T>(ValueTask<EchoPrx.TwowayResponseObject_Repeat__> call) where T : Exception
        {
            // An interface that does not tell of loss gives a default reply, so its caller cannot
            // tell a lost call from a result of 0.
            if (tellsOfLoss) await Assert.ThrowsAsync<T>(async () => await call);
            else Assert.Equal(0, (await call).ret__);
        }
    });

    [Fact]
    public async Task ACallWithoutAConnectionThrows()
    {
        // Needs no dispatch loop, since the call fails before anything is sent.
        var thrown = await Assert.ThrowsAsync<InvalidOperationException>(async () => await new EchoPrx().Repeat(1, ""));
        Assert.Equal("Transceiver == null", thrown.Message);
    }

    [Fact]
    public void AMessageThatIsTooLongFailsItsCallAndNoOther() => Run(async pair =>
    {
        var proxy = await pair.Connect();
        await Assert.ThrowsAsync<InvalidOperationException>(async () => await proxy.Repeat(1, new string('x', 300_000)));
        // The limit lies between the two lengths. Sending this on the same proxy also shows that
        // the refused message left the connection usable.
        var longest = new string('x', 262_000);
        Assert.Equal(longest, (await proxy.Repeat(2, longest)).text);
    });

    /// <summary>
    /// The pair is created inside the loop, so that its work runs on the main thread, and is
    /// disposed of even when the test fails.
    /// </summary>
    private static void Run(Func<Pair, Task> test) => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair();
        await test(pair);
    });
}
