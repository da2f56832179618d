/*
 * Checks the trade manager without its page: the order and state of the player's offers, the fee,
 * the callbacks and the log. The tests call the manager directly, let frames pass for the answers,
 * and then read its lists or what the proxy was asked.
 */
using DB.game;
using DB.trade;
using Shared;

namespace Game.Tests.Features.Trade;

public sealed class TradeStateTests : MarketHost
{
    [Fact]
    public void What_was_sold_stands_first_and_the_clock_alone_ends_a_sale()
    {
        // Sold offers come first, and within each part the latest start leads: 4 (-10) before 2
        // (-120), then 5 (+5), 3 (-30) and 1 (-60). Only 5 has yet to begin, so it alone is
        // waiting.
        ItemTradeManager.UpdateMyTradeList([], [Stack(1, 1, 1, began: -60), Stack(2, 1, 1, eTradeStatus.SoldOut, -120, -1), Stack(3, 1, 1, began: -30, ends: 10), Stack(4, 1, 1, eTradeStatus.SoldOut, -10), Stack(5, 1, 1, began: 5)], [], []);
        Assert.Equal([4, 2, 5, 3, 1], ItemTradeManager.TradeList.Select(static listing => (int)listing.TradeUid.Value));
        Assert.Equal([5], ItemTradeManager.TradeList.Where(static listing => listing.IsRegistWaiting).Select(static listing => (int)listing.TradeUid.Value));

        ItemTradeManager.UpdateMyTradeList([], [Stack(3, 1, 1, ends: 10)], [], []);
        Assert.False(ItemTradeManager.IsNeedNotification());
        // The sale ends in 10 minutes and the clock moves on by 11. No new list arrives, so the
        // state must come from the time alone.
        NetworkDevice.SetNow(NetworkDevice.Now.AddMinutes(11));
        Assert.True(ItemTradeManager.IsNeedNotification());
        Assert.Equal(eTradeStatus.SaleExpire, ItemTradeManager.TradeList[0].Status);
    }

    /// <summary>
    /// Fractions of a coin are dropped. At level 0 the fee is 5 percent: 1999 gives 99.95, so 99,
    /// and 15 gives 0.75, so 0. At level 3 it is 2 percent: 39.98, so 39.
    /// </summary>
    [Theory]
    [InlineData(0, 1999, 99)]
    [InlineData(0, 15, 0)]
    [InlineData(3, 1999, 39)]
    [InlineData(99, 1999, 0)]
    public void The_market_keeps_whole_coins_by_the_rank_of_its_guest(byte level, int price, int fee)
    {
        Player.vipInfo = new t_vip_info { level = level };
        Assert.Equal(fee, ItemTradeManager.GetCommision(price));
    }

    [Fact]
    public void A_caller_hears_of_answers_only_and_after_everything_has_changed()
    {
        // Notes the length of the list at the moment of the call, so a callback that came before
        // the new offer was added would show 0.
        var heard = new List<(bool, int)>();
        void Hear(bool isSuccess) => heard.Add((isSuccess, ItemTradeManager.TradeList.Count));
        ItemTradeManager.RegistConsumeItem(1, 5, 100, Hear).LeaveRunning();
        // Set between the calls, because each request meets the proxy as it is at that time: the
        // first succeeds, the second is refused and the third gets no answer and so no callback.
        Market.Refusals.Enqueue(eSERVER_ERROR.TRADE_CANCEL_EXPIRED);
        ItemTradeManager.CancelTrade(9, eTradeType.Consume, Hear).LeaveRunning();
        Market.AnswersNoMore = true;
        ItemTradeManager.CancelTrade(9, eTradeType.Consume, Hear).LeaveRunning();
        Frames(2);
        Assert.Equal([(true, 1), (false, 1)], heard);
        Assert.Contains("expired", Told);
    }

    [Fact]
    public void The_log_is_fetched_once_and_kept_current()
    {
        ItemTradeManager.UpdateTradeLogList(null);
        ItemTradeManager.BuyConsumeItem(2, 1000).LeaveRunning();
        Frames(2);
        // The purchase has joined the log without a second fetch, and it stands before the older
        // sale.
        ItemTradeManager.UpdateTradeLogList(null);
        Assert.Equal([2, 7], ItemTradeManager.TradeLogList.Select(static entry => (int)entry.TradeUid.Value));
        Assert.Single(Market.Asked, "log");
        // An unknown number fails at once and sends no request.
        Assert.False(ItemTradeManager.RemoveTradeLog(12345, null).Result);
        ItemTradeManager.RemoveTradeLog(7, null).LeaveRunning();
        // The sale numbered 7 is already being deleted by the call above, so only the purchase is
        // left for this one.
        ItemTradeManager.RemoveTradeLogAll(null).LeaveRunning();
        Frames(2);
        Assert.Empty(ItemTradeManager.TradeLogList);
        Assert.Equal(["delete 0 bought, 1 sold", "delete 1 bought, 0 sold"], Market.Asked.Where(static question => question.StartsWith("delete")));
    }
}
