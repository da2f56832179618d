/*
 * Checks calls between a client and a servant: the bytes of requests and pushes, the results that
 * come back, and what happens when an operation throws, is unwritten or loses its connection. Most
 * tests run inside Line.Run, which gives them a proxy to a servant such as Recorder or Dealer. A
 * proxy is cast to the interface wanted before it is called.
 */
using System.Numerics;
using Samples;
using ZozivuVIR;

namespace Protocol.Tests.Core;

[Collection("Main thread")]
public class InterfaceTests
{
    [Fact]
    public void Requests_carry_the_operation_id_and_the_arguments_in_their_forms()
    {
        var recorder = new Recorder();
        Line.Run(recorder, async (_, proxy) =>
        {
            var market = MarketPrxHelper.Cast(proxy)!;
            var callback = new MarketCallbackPrx(proxy.Transceiver, proxy.Endpoint, false);
            await Sends(() => market.VelmarchUseSweep(), "7EC86879 ");
            // After the operation id, numbers go low byte first: 7 is 07000000, true is 01, and 3
            // is 03000000.
            await Sends(() => market.BossDictionaryReward(7, true, 3), "8EB11532 070000000103000000");
            await Sends(() => market.CancelTrade(1, Gem.Blue), "E99798EA 010000000000000002");
            // A missing list is the single byte 00, while the empty one in the next call is 01 and
            // a count of four zero bytes. The last byte is the boolean.
            await Sends(() => market.AchievementCompleted(null, true), "C2FB3210 0001");
            await Sends(() => market.AchievementCompleted([], false), "C2FB3210 010000000000");
            await Sends(() => market.Join(new MarketCallbackPrx()), "99D986A2 00");
            // Seven bytes for the name's length, the signal, the signals and the steps, then 15
            // for the route and 8 for the date. Here an empty array takes one byte, like a missing
            // one.
            await Sends(() => market.Search("", null, [], [], default, default), "42843413 00000000000000" + new string('0', 30) + new string('0', 16));
            await Pushes(() => callback.OnUpdateBattlePower(5, 1200), "00AAA274 05000000B0040000");
            await Pushes(callback.OnNoneNotifyNetworkClosed, "3645624C ");
            await Pushes(() => callback.OnGameUpdate(null, []), "05B52CD6 0000");
        });

        async Task Sends<T>(Func<ValueTask<T>> call, string request)
        {
            // The answer is not awaited, since the test looks at the request alone.
            _ = call();
            Assert.Equal(request, await recorder.Next);
        }

        async Task Pushes(Action push, string request)
        {
            push();
            Assert.Equal(request, await recorder.Next);
        }
    }

    [Fact]
    public void Arguments_and_results_come_through_and_missing_results_keep_their_first_values() => Line.Run(new Dealer(), async (_, proxy) =>
    {
        var market = MarketPrxHelper.Cast(proxy)!;
        Step[] steps = [new(Vector3.One, 1, 2), default];
        var reply = await market.Search("ab", new LoudSignal(), [new Signal()], steps, new Route(true, 4, "r", steps, null!), new DateTime(77));
        // The dealer adds the number of steps to the name, so "ab" with two steps becomes "ab2",
        // and 77 ticks come back as the value.
        Assert.Equal((Code.Success, Mood.Happy, "ab2", 77L), (reply.ret__, reply.outMood, reply.outName, reply.outBag.exp.value.Value));
        Assert.Equal([typeof(LoudSignal), typeof(Signal)], reply.outSignals.Select(signal => signal.GetType()));
        Assert.Equal([2], reply.outIds!);
        Assert.Equal(("r", Vector3.One), (reply.outRoute.name, reply.outRoute.steps[0].position));

        // The dealer answers this with nulls. The text and the list arrive empty and the bag is
        // there, but the ids may be null and stay so.
        reply = await market.Search("", null, [], null, default, default);
        Assert.Equal((Code.Failure, "", 0, null), (reply.ret__, reply.outName, reply.outSignals.Count, reply.outIds));
        Assert.NotNull(reply.outBag.exp);
    });

    [Fact]
    public void An_operation_that_throws_or_that_nobody_wrote_gives_code_0_and_first_values()
    {
        var dealer = new Dealer();
        Line.Run(dealer, async (_, proxy) =>
        {
            var market = MarketPrxHelper.Cast(proxy)!;
            var refused = await market.Search("fail", null, [], null, default, default);
            // No answer was given before the throw, so the caller gets the first value of each
            // result.
            Assert.Equal((Code.Failure, Mood.Angry), (refused.ret__, refused.outMood));
            Assert.Equal(Code.Failure, (await market.CancelTrade(1, Gem.Red)).ret__);
            // Search is written, though it threw, so it is not listed among those left.
            Assert.Equal([nameof(market.CancelTrade)], dealer.Left);
        });
    }

    [Fact]
    public void A_subscriber_takes_the_place_of_the_override_for_its_operation_only()
    {
        var dealer = new Dealer();
        // The answer carries the trade's own number as its code, which proves that the subscriber
        // gave it.
        dealer.CancelTrade_Callback__ += (tradeUid, _, return_action__, _) => return_action__((Code)tradeUid.Value);
        Line.Run(dealer, async (_, proxy) =>
        {
            var market = MarketPrxHelper.Cast(proxy)!;
            Assert.Equal((Code)9, (await market.CancelTrade(9, Gem.Red)).ret__);
            Assert.Equal(Code.Failure, (await market.VelmarchUseSweep()).ret__);
        });
    }

    [Fact]
    public void A_server_calls_back_over_the_connection_that_brought_the_callback()
    {
        var dealer = new Dealer();
        Line.Run(dealer, async (line, proxy) =>
        {
            var pushes = new List<string>();
            var callback = new MarketCallbackOverride_();
            callback.OnUpdateBattlePower_Callback__ += (id, power, _) => pushes.Add($"first {id} {power}");
            callback.OnUpdateBattlePower_Callback__ += (_, power, _) => pushes.Add($"second {power}");
            callback.OnGameUpdate_Callback__ += (update, others, _) => pushes.Add($"{update == null} {others.Count}");
            callback.PingAsync_Callback__ += (return_action__, _) => return_action__(true);

            var joined = await MarketPrxHelper.Cast(proxy)!.Join(MarketCallbackPrxHelper.Cast(line.Client.Add(callback))!);
            // Both subscribers have run, in the order they were added, before Join's answer came.
            Assert.Equal(["first 5 1200", "second 1200"], pushes);
            Assert.Equal((5U, 6, 3000), (joined.outMarket.ServantId, joined.outMarket.Key, joined.outMarket.Endpoint.Port));

            dealer.Caller!.OnNoneNotifyNetworkClosed();
            dealer.Caller.OnGameUpdate(null, null!);
            // The answer to this later call also shows that the two pushes before it have been
            // handled, so the list can be checked without waiting.
            Assert.True((await dealer.Caller.PingAsync()).ret__);
            // The missing object stays null, but the missing list arrives empty.
            Assert.Equal("True 0", pushes[^1]);
        });
    }

    [Fact]
    public void A_lost_call_throws_or_gives_code_0_as_its_interface_says() => Line.Run(new MarketOverride_(), async (_, proxy) =>
    {
        // Both calls must be under way before the connection is disposed of, so neither is awaited
        // yet.
        var waiting = MarketPrxHelper.Cast(proxy)!.VelmarchUseSweep();
        var invited = MarketCallbackPrxHelper.Cast(proxy)!.OnInvite("");
        proxy.Transceiver!.Dispose();
        // The market's call throws, while the callback interface reports the same loss as an
        // ordinary result.
        await Assert.ThrowsAsync<ConnectLostException>(async () => await waiting);
        Assert.Equal(Code.Failure, (await invited).ret__);
    });

    [Fact]
    public void Casting_keeps_the_address_but_not_the_hooks()
    {
        var proxy = new MarketCallbackPrx(null, new Endpoint("tcp: -s 5 -k 6 -h 10.0.0.2 -p 3000"), true) { _afterInvoke = _ => { } };
        var market = MarketPrxHelper.Cast(proxy)!;
        // The third argument, true, is carried over along with the address; the hook set above is
        // not.
        Assert.Equal((proxy.ToString(), true, null), (market.ToString(), market.CollocatedObject, market._afterInvoke));
        Assert.Equal((0x6D819AB8, 0x4CBE3A6E), (new MarketPrx().IFaceId, proxy.IFaceId));
        Assert.Null(MarketPrxHelper.Cast(null));
    }

    [Fact]
    public void A_servant_knows_its_operations_by_id_and_name()
    {
        Assert.Equal("OnUpdateBattlePower", MarketCallbackDisp_.all__[0x00AAA274]);
        Assert.Equal(0xF9DB7332, MarketCallbackDisp_.from_all__["PingAsync"]);
        // A default Current holds no operation that the market knows, so dispatch fails before
        // anything is read.
        Assert.Throws<OperationNotExistException>(() =>
        {
            var reader = new BinaryReader([]);
            new Dealer().Dispatch__(ref reader, default);
        });
    }
}
