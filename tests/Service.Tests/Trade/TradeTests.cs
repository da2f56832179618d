/*
 * Drives the market through real clients: a seller, a buyer and a rival who begin with 1,000
 * pearls each. Play starts the service, evens out their purses and hands them to the test. The
 * tests follow a listing through sale, cancelling and expiry, go through the refusals, and watch
 * what the town itself sells and buys. Requests are answered directly, but sales are told by push,
 * so handlers are attached first and their results waited for. Days pass by moving the service's
 * clock.
 */
using DB.game;
using DB.trade;
using MultiGame;
using Service.Tests.Forge;

namespace Service.Tests.Trade;

/// <summary>The market with the shipped rows.</summary>
public sealed class TradeTests : IDisposable
{
    /// <summary>
    /// The two Bound ones are those that the market refuses to list.
    /// </summary>
    private const int Sword = Smith.BetterSword, Glass = 340003, BoundSword = Smith.Sword, Wick = 302, BoundWick = 301;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Whoever_is_first_gets_it_and_the_seller_his_money_less_the_share() => Play(async (service, seller, buyer, rival) =>
    {
        var sword = await seller.Forge(Sword);
        var listing = (await seller.Field.RegistTradeEquipmentItem(sword, 100)).outEquipmentItem;
        // Listing takes the sword out of the bag, so it can't be used or offered twice.
        Assert.DoesNotContain(seller.Records.inventory, piece => piece.item_uid == sword);
        var found = (await buyer.Field.GetTradeEquipmentItemsFromItemIDs([Sword], 0, 100, 0, 2, 0, 20, 0, 3)).outEquipmentItems.Find(one => one.trade_uid == listing.trade_uid);
        Assert.Equal((100, seller.Records.name, eTradeStatus.Sale), (found!.cost, found.seller_name, found.status));

        var told = new List<t_trade_log_sell_equip_item>();
        // Attached before the purchase, as the push may come at any time after it.
        seller.Client.LobbyPushes.OnTradeSellEquipmentItem_Callback__ += (log, _) => told.Add(log);
        // Both requests are sent before either answer is awaited, so the two really compete for
        // one listing.
        var answers = await Task.WhenAll(new[] { buyer, rival }.Select(async one => (One: one, Reply: await one.Field.BuyTradeEquipmentItem(listing.trade_uid, 100))));
        var (winner, reply) = Assert.Single(answers, static answer => answer.Reply.ret__ == eSERVER_ERROR.SUCCESS);
        Assert.Single(answers, static answer => answer.Reply.ret__ == eSERVER_ERROR.TRADE_BUY_SOLD_OUT);
        Assert.Equal((listing.trade_uid, sword), (reply.outBuyLogItem.trade_uid, reply.outBuyLogItem.item_uid));
        // 1000 less the price of 100. That the loser paid nothing is not looked at here.
        Assert.Equal(900, Pearls(winner));
        Assert.Contains(winner.Records.inventory, piece => piece.item_uid == sword);
        Assert.Equal(1, new[] { buyer, rival }.Count(one => one.Records.inventory.Exists(piece => piece.item_uid == sword)));
        await Until.True(() => told.Count == 1);
        Assert.Equal((listing.trade_uid, winner.Records.name), (told[0].trade_uid, told[0].buyer_name));

        Assert.Equal(eSERVER_ERROR.SUCCESS, (await seller.Field.RewardTradeSoldOutCost(listing.trade_uid, eTradeType.Equipment)).ret__);
        // The share is 5 of 100, so 1000 becomes 1095. The seller has to fetch it; the sale alone
        // does not pay him.
        Assert.Equal(1095, Pearls(seller));
        // Fetching a second time must not pay again.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await seller.Field.RewardTradeSoldOutCost(listing.trade_uid, eTradeType.Equipment)).ret__);
        // The log outlives the fetched listing, until the seller removes it.
        Assert.Equal(listing.trade_uid, Assert.Single((await seller.Field.GetMyTradeLogList()).outTradeLogSellEquipmentItemList).trade_uid);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await seller.Field.RemoveTradeLog(null, null, null, [listing.trade_uid], null, null)).ret__);
        Assert.Empty((await seller.Field.GetMyTradeLogList()).outTradeLogSellEquipmentItemList);
        foreach (var one in new[] { seller, buyer, rival }) await one.AssertMirrored();
    });

    [Fact]
    public void Whatever_is_not_sold_comes_back_as_it_was() => Play(async (service, seller, buyer, _) =>
    {
        await seller.Get(Glass, 9);
        await service.Ask($"guardian/{seller.Records.name}/{Wick}");
        await Until.True(() => seller.Records.guardianList.Exists(static guardian => guardian.id == Wick));
        var before = (MirrorTests.Form(seller.Records), Guardian: seller.Records.guardianList.Find(static guardian => guardian.id == Wick)!.guardian_uid);
        // Four of nine are listed, so five stay in the bag.
        var items = (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 4, 50)).outConsumeItem;
        var guardian = (await seller.Field.RegistTradeGuardian(before.Guardian, 1_000_000)).outGuardian;
        Assert.Equal((5, 4, 50), (seller.Count(Glass), items.count, items.cost));
        // Before its end a listing is cancelled; ReturnTradeExpire is only for those that are
        // over.
        Assert.Equal(eSERVER_ERROR.TRADE_RETURN_NOT_EXPIRE_DATE, (await seller.Field.ReturnTradeExpire(guardian.trade_uid, eTradeType.Guardian)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await seller.Field.CancelTrade(items.trade_uid, eTradeType.Consume)).ret__);

        await seller.AssertMirrored();

        // Whoever comes back is told what he still offers.
        var own = new List<TradeUid>();
        // Attached before he enters again, as entering brings the list. The glass was cancelled,
        // so only the guardian may be in it.
        seller.Client.LobbyPushes.OnMyTradeList_Callback__ += (_, _, _, guardians, _) => own.AddRange(guardians.Select(static one => one.trade_uid));
        await seller.Client.Enter(1001);
        await Until.True(() => own.Count > 0);
        Assert.Equal([guardian.trade_uid], own);

        await service.Advance(TimeSpan.FromDays(4));
        // The buyer has 1,000 pearls and the price is a million, yet the answer is the expiry:
        // that is checked before the purse.
        Assert.Equal(eSERVER_ERROR.TRADE_BUY_NOT_SALE_EXPIRE, (await buyer.Field.BuyTradeGuardian(guardian.trade_uid, guardian.cost)).ret__);
        Assert.Equal(eSERVER_ERROR.TRADE_CANCEL_EXPIRED, (await seller.Field.CancelTrade(guardian.trade_uid, eTradeType.Guardian)).ret__);
        // After the end neither buying nor cancelling works; this is the way left to get the thing
        // back.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await seller.Field.ReturnTradeExpire(guardian.trade_uid, eTradeType.Guardian)).ret__);
        // 5 + 4 = 9 glasses, and the guardian has the uid it had before, so it is the same one and
        // no copy.
        Assert.Equal((9, before.Guardian), (seller.Count(Glass), seller.Records.guardianList.Find(static one => one.id == Wick)!.guardian_uid));
    });

    [Fact]
    public void What_may_not_be_sold_or_bought_stays_where_it_is() => Play(async (service, seller, buyer, _) =>
    {
        var (sword, bound, locked) = (await seller.Forge(Sword), await seller.Forge(BoundSword), await seller.Forge(Sword));
        await seller.Field.EquipItemLock(locked, true);
        await seller.Get(Glass, 2);
        await service.Ask($"guardian/{seller.Records.name}/{BoundWick}");
        await service.Ask($"guardian/{seller.Records.name}/{Wick}");
        await Until.True(() => seller.Records.guardianList.Exists(static guardian => guardian.id == Wick));
        // Looks the guardian up at each call, and needs him to be there.
        GuardianUid Guardian(int id) => seller.Records.guardianList.Find(guardian => guardian.id == id)!.guardian_uid;
        // A guardian in use can't be listed; one of the cases below needs this.
        await seller.Field.GuardianChange(Guardian(Wick));
        // Costs 2000, more than the buyer's 1000, for the case of too few pearls. The cheap one
        // serves the other refusals.
        var listing = (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 1, 2000)).outConsumeItem;
        var cheap = (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 1, 5)).outConsumeItem;
        // Both glasses are listed by now. These two new ones make a request for three too many.
        await seller.Get(Glass, 2);
        // Taken after all preparation, so that any trace of a refused request shows as a
        // difference.
        var worth = MirrorTests.Form(seller.Records);
        (eSERVER_ERROR Expected, Func<Task<eSERVER_ERROR>> Request)[] cases =
        [
            (eSERVER_ERROR.TRADE_REGIST_NO_TRADABLE_ITEM, async () => (await seller.Field.RegistTradeEquipmentItem(bound, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_LOCK_EQUIP_ITEM, async () => (await seller.Field.RegistTradeEquipmentItem(locked, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_CONSUME_NO_ITEM_UID, async () => (await buyer.Field.RegistTradeEquipmentItem(sword, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_CONSUME_NO_ITEM_UID, async () => (await seller.Field.RegistTradeEquipmentItem(seller.Records.equipment[0].item_uid, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_INVALID_COST_VALUE, async () => (await seller.Field.RegistTradeEquipmentItem(sword, 0)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_INVALID_COST_VALUE, async () => (await seller.Field.RegistTradeEquipmentItem(sword, int.MaxValue)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_CONSUME_EXCEED_ITEM_COUNT, async () => (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 3, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_CONSUME_EXCEED_ITEM_COUNT, async () => (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), -1, 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_NO_TRADABLE_GUARDIAN, async () => (await seller.Field.RegistTradeGuardian(Guardian(BoundWick), 100)).ret__),
            (eSERVER_ERROR.TRADE_REGIST_EQUIP_GUARDIAN, async () => (await seller.Field.RegistTradeGuardian(Guardian(Wick), 100)).ret__),
            (eSERVER_ERROR.TRADE_BUY_SELF, async () => (await seller.Field.BuyTradeConsumeItem(cheap.trade_uid, cheap.cost)).ret__),
            (eSERVER_ERROR.TRADE_BUY_NOT_SALE, async () => (await buyer.Field.BuyTradeConsumeItem(cheap.trade_uid, 1)).ret__),
            (eSERVER_ERROR.TRADE_BUY_NOT_SALE, async () => (await buyer.Field.BuyTradeEquipmentItem(cheap.trade_uid, cheap.cost)).ret__),
            (eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH, async () => (await buyer.Field.BuyTradeConsumeItem(listing.trade_uid, listing.cost)).ret__),
            (eSERVER_ERROR.TRADE_RETURN_EXPIRE_NOT_REGISTERED_SELF, async () => (await buyer.Field.CancelTrade(cheap.trade_uid, eTradeType.Consume)).ret__),
            (eSERVER_ERROR.TRADE_RETURN_EXPIRE_INVALID_TYPE, async () => (await seller.Field.CancelTrade(cheap.trade_uid, eTradeType.Guardian)).ret__),
            (eSERVER_ERROR.TRADE_REWARD_COST_NOT_SOLD_OUT, async () => (await seller.Field.RewardTradeSoldOutCost(cheap.trade_uid, eTradeType.Consume)).ret__),
            (eSERVER_ERROR.TRADE_REMOVE_LOG_COUNT_ZERO, async () => (await seller.Field.RemoveTradeLog(null, null, null, null, null, null)).ret__),
        ];
        // Run one after another on the same state. The number tells which case failed, as several
        // expect the same code.
        foreach (var (number, (expected, request)) in cases.Index()) Assert.Equal((number, expected), (number, await request()));
        // None of the refusals may have moved goods or pearls.
        Assert.Equal((worth, 1000), (MirrorTests.Form(seller.Records), Pearls(buyer)));

        // Ten at a time, for who is no patron.
        while (seller.Records.consume_inventory.Exists(static stack => stack.item_id == Glass)) await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 1, 900_000);
        // By now four offers stand: the two from above and the last two glasses.
        await seller.Get(Glass, 9);
        var code = eSERVER_ERROR.SUCCESS;
        // Counts the offers that stand before each request. From 4 to 9 six are accepted; at 10
        // the seventh is refused.
        for (var offered = 4; code == eSERVER_ERROR.SUCCESS; offered++)
        {
            // Ends the test at 11, should the limit not hold.
            Assert.InRange(offered, 4, 10);
            code = (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 1, 900_000)).ret__;
        }
        // Six of nine glasses were listed, so three are left: the refused request took none.
        Assert.Equal((eSERVER_ERROR.TRADE_OVERFLOW_REGIST_COUNT, 3), (code, seller.Count(Glass)));
    });

    [Fact]
    public void The_town_sells_everything_for_about_its_worth_and_buys_what_is_cheap() => Play(async (service, seller, buyer, _) =>
    {
        await Until.Done(async () => (await buyer.Field.GetTradeSummaryGuardian()).outGuardians.Guardians!.Length);
        var goods = (await buyer.Field.GetTradeSummaryConsume()).outConsumeItems.Items!;
        var glass = Assert.Single(goods, static sum => sum.ItemId == Glass);
        // A few pieces cost whole pearls, too.
        Assert.InRange(glass.LowCost, 1.2f, 1.8f);
        // The summary and the list must agree on how many offers there are.
        var listings = (await buyer.Field.GetTradeConsumeItemsFromItemIDs([Glass], 0, 10, 1, short.MaxValue)).outConsumeItems;
        Assert.Equal(glass.Count, listings.Count);
        // Sorted by the price of one piece, not of the whole offer. OrderBy keeps equal ones in
        // their order, so ties do no harm.
        Assert.Equal(listings.OrderBy(static one => (float)one.cost / one.count).Select(static one => one.trade_uid), listings.Select(static one => one.trade_uid));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await buyer.Field.BuyTradeConsumeItem(listings[0].trade_uid, listings[0].cost)).ret__);
        // An offer is bought whole, and the buyer had no glass before.
        Assert.Equal(listings[0].count, buyer.Count(Glass));

        var sold = new List<int>();
        seller.Client.LobbyPushes.OnTradeSellConsumeItem_Callback__ += (log, _) => sold.Add(log.cost);
        await seller.Get(Glass, 40);
        // 20 for 3 is 0.15 a piece, far below the town's own lowest price of 1.2 to 1.8; 20 for 60
        // is 3 a piece, far above.
        foreach (var cost in (int[])[3, 60]) await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), 20, cost);
        await service.Advance(TimeSpan.FromHours(5));
        await Until.True(() => sold.Count > 0);
        // Gives the dear offer time to be sold wrongly; without the wait the check could pass too
        // early.
        await Task.Delay(TimeSpan.FromSeconds(3));
        Assert.Equal([3], sold);
    });

    [Fact]
    public void Nobody_lives_on_what_the_town_buys() => Play(async (service, seller, _, _) =>
    {
        var sold = new List<int>();
        seller.Client.LobbyPushes.OnTradeSellConsumeItem_Callback__ += (log, _) => sold.Add(log.cost);
        // 120 would do for the three offers below.
        await seller.Get(Glass, 240);
        // All are cheap. Any two are more than the town spends on one seller in a day, and the last is so by itself.
        foreach (var (count, cost) in ((int, int)[])[(30, 26), (30, 26), (60, 52)])
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await seller.Field.RegistTradeConsumeItem(seller.Stack(Glass), count, cost)).ret__);
        // Each offer costs about 0.87 a piece, so the price does not hold the town back. Two
        // together cost at least 26 + 26 = 52, so one is sold a day. The 52 must go as well, on a
        // day when nothing else was bought.
        for (var day = 1; day <= 3; day++)
        {
            await service.Advance(day == 1 ? TimeSpan.FromHours(5) : TimeSpan.FromDays(1));
            await Until.True(() => sold.Count == day);
            // A second sale on the same day would show up within this time.
            await Task.Delay(TimeSpan.FromSeconds(3));
            Assert.Equal(day, sold.Count);
        }
    });

    private static int Pearls(Smith one) => (int)one.Records.GetCostType(eCostType.BonusCash);

    /// <summary>Three people who have 1,000 pearls each.</summary>
    private void Play(Func<ServiceProcess, Smith, Smith, Smith, Task> play) => DispatchLoop.Run(async () =>
    {
        using var service = Smith.Start(_data);
        using var seller = await Smith.Begin(service);
        using var buyer = await Smith.Begin(service, "buyer");
        using var rival = await Smith.Begin(service, "rival");
        // Adds what is missing to 1,000, whatever the character began with, and waits until the
        // client has heard of it.
        foreach (var one in new[] { seller, buyer, rival })
        {
            await service.Ask($"money/{one.Records.name}/{eCostType.BonusCash}/{1000 - Pearls(one)}");
            await Until.True(() => Pearls(one) == 1000);
        }
        await play(service, seller, buyer, rival);
    });
}
