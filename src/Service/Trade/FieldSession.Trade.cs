/*
 * Answers the client's requests about the market. Searches, summaries and the trade log are read
 * from Service.Market and sent back directly, while offers, returns, purchases and the clearing of
 * the log run inside _player.Do, which passes the resulting code to the reply. The rules for goods
 * and money are kept by deed.Mine, not here. The three searches for listings share Search, which
 * filters, sorts and cuts out one page; the summaries go out together with NextSummary. Listings
 * leave as the client's own record types, filled by Listing.As.
 */
using DB.trade;
using DB.trade.Summary;
using TBL.Trade;

namespace Service;

// The market. Searches change nothing and so are no deeds.
internal sealed partial class FieldSession
{
    /// <summary>What fits into one message.</summary>
    private const int MostListings = 100;

    public override void GetTradeSummaryConsume(Delegate_GetTradeSummaryConsume__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Told(Service.Market.Summary(eTradeType.Consume, Service.Now)), NextSummary);

    /// <summary>
    /// Unlike the other two summaries, this one is worked out per request, because the filter
    /// decides which listings count towards the lowest cost and the number.
    /// </summary>
    public override void GetTradeSummaryEquipmentItemsFromItemIDs(
        ItemId[]? itemIds, byte gemSlotMin, byte gemSlotMax, byte enchantLevelMin, byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax,
        Delegate_GetTradeSummaryEquipmentItemsFromItemIDs__out__ return_action__, Current current__)
    {
        var wanted = new EquipmentFilter(gemSlotMin, gemSlotMax, enchantLevelMin, enchantLevelMax, optionOpenCountMin, optionOpenCountMax);
        // Distinct keeps an id that was sent twice from being summed up twice. The query is lazy
        // and runs only when Told builds its array below.
        var sums = (itemIds ?? []).Distinct().Select(id => Market.Summary(id, Service.Market.OnSale(eTradeType.Equipment, id, Service.Now).Where(wanted.Takes)));
        // Ids without a fitting listing are left out rather than told with a count of zero. A null
        // array gives the error code together with an empty summary.
        return_action__(itemIds == null ? eSERVER_ERROR.TRADE_EQUIP_ITEM_SEARCH_ITEM_IDS : eSERVER_ERROR.SUCCESS, Told(sums.Where(static sum => sum.Count > 0)), NextSummary);
    }

    /// <summary>
    /// The guardian record holds its cost as a whole number, so the cast cuts off any fraction; the
    /// item records keep the float.
    /// </summary>
    public override void GetTradeSummaryGuardian(Delegate_GetTradeSummaryGuardian__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, new GuardianArray
        {
            Guardians = [.. Service.Market.Summary(eTradeType.Guardian, Service.Now).Select(static sum => new Guardian { GuardianId = sum.Id, LowCost = (int)sum.LowestCost, Count = sum.Count })],
        }, NextSummary);

    /// <summary>
    /// Search runs even when the code is an error, but then finds nothing: null ids give no
    /// listings, and with a minimum of 5 and a maximum of 3 no count passes both tests. Both bounds
    /// are themselves inside.
    /// </summary>
    public override void GetTradeConsumeItemsFromItemIDs(
        ItemId[]? itemIds, int startLimitIndex, int limitCount, short itemCountMin, short itemCountMax,
        Delegate_GetTradeConsumeItemsFromItemIDs__out__ return_action__, Current current__) =>
        return_action__(
            itemIds == null ? eSERVER_ERROR.TRADE_CONSUME_ITEM_SEARCH_ITEM_IDS : itemCountMin > itemCountMax ? eSERVER_ERROR.TRADE_CONSUME_ITEM_SEARCH_MIN_MAX_COUNT : eSERVER_ERROR.SUCCESS,
            Search<t_trade_consume_item>(eTradeType.Consume, itemIds?.Select(static id => (int)id), startLimitIndex, limitCount, listing => listing.Count >= itemCountMin && listing.Count <= itemCountMax));

    /// <summary>
    /// Uses the same filter as the equipment summary, so that both agree on which pieces fit.
    /// Bounds that are the wrong way round are no error here; they give success and an empty list.
    /// </summary>
    public override void GetTradeEquipmentItemsFromItemIDs(
        ItemId[]? itemIds, int startLimitIndex, int limitCount, byte gemSlotMin, byte gemSlotMax, byte enchantLevelMin, byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax,
        Delegate_GetTradeEquipmentItemsFromItemIDs__out__ return_action__, Current current__) =>
        return_action__(
            itemIds == null ? eSERVER_ERROR.TRADE_EQUIP_ITEM_SEARCH_ITEM_IDS : eSERVER_ERROR.SUCCESS,
            Search<t_trade_equip_item>(eTradeType.Equipment, itemIds?.Select(static id => (int)id), startLimitIndex, limitCount,
                new EquipmentFilter(gemSlotMin, gemSlotMax, enchantLevelMin, enchantLevelMax, optionOpenCountMin, optionOpenCountMax).Takes));

    /// <summary>
    /// The ids already are plain numbers and there is nothing further to filter by, so that every
    /// listing on sale under them is taken.
    /// </summary>
    public override void GetTradeGuardianFromGuardianIDs(
        int[]? guardianIds, int startLimitIndex, int limitCount, Delegate_GetTradeGuardianFromGuardianIDs__out__ return_action__, Current current__) =>
        return_action__(
            guardianIds == null ? eSERVER_ERROR.TRADE_GUARDIAN_SEARCH_GUARDIAN_ID : eSERVER_ERROR.SUCCESS,
            Search<t_trade_guardian>(eTradeType.Guardian, guardianIds, startLimitIndex, limitCount, static _ => true));

    /// <summary>
    /// The offer is one listing, but the reply wants two records of it: Told makes the seller's
    /// entry and the goods' entry from the same terms, so both carry the same trade.
    /// </summary>
    public override void RegistTradeEquipmentItem(ItemUid itemUid, int cost, Delegate_RegistTradeEquipmentItem__out__ return_action__, Current current__) =>
        _player.Do(deed => Told<t_trade_equip_item>(deed.Mine.OfferEquipment(itemUid, cost)), (code, told) => return_action__(code, told.Owner, told.Listing));

    public override void RegistTradeConsumeItem(ItemUid itemUid, int count, int cost, Delegate_RegistTradeConsumeItem__out__ return_action__, Current current__) =>
        _player.Do(deed => Told<t_trade_consume_item>(deed.Mine.OfferItems(itemUid, count, cost)), (code, told) => return_action__(code, told.Owner, told.Listing));

    public override void RegistTradeGuardian(GuardianUid guardianUid, int cost, Delegate_RegistTradeGuardian__out__ return_action__, Current current__) =>
        _player.Do(deed => Told<t_trade_guardian>(deed.Mine.OfferGuardian(guardianUid, cost)), (code, told) => return_action__(code, told.Owner, told.Listing));

    /// <summary>
    /// Works only while the listing is on sale. From the moment of its expiry ReturnTradeExpire
    /// takes over, and once it is sold, RewardTradeSoldOutCost.
    /// </summary>
    public override void CancelTrade(TradeUid tradeUid, eTradeType tradeType, Delegate_CancelTrade__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.CancelSale(tradeUid, tradeType), return_action__.Invoke);

    public override void ReturnTradeExpire(TradeUid tradeUid, eTradeType tradeType, Delegate_ReturnTradeExpire__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.ReturnUnsold(tradeUid, tradeType), return_action__.Invoke);

    public override void RewardTradeSoldOutCost(TradeUid tradeUid, eTradeType tradeType, Delegate_RewardTradeSoldOutCost__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.FetchPrice(tradeUid, tradeType), return_action__.Invoke);

    /// <summary>
    /// The cost is the price that the client saw, not an offer; Buy refuses when it differs from
    /// the listing's. The listing then comes back as an entry for the buyer's log.
    /// </summary>
    public override void BuyTradeEquipmentItem(TradeUid tradeUid, int cost, Delegate_BuyTradeEquipmentItem__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Buy(tradeUid, eTradeType.Equipment, cost).As<t_trade_log_buy_equip_item>(), return_action__.Invoke);

    public override void BuyTradeConsumeItem(TradeUid tradeUid, int cost, Delegate_BuyTradeConsumeItem__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Buy(tradeUid, eTradeType.Consume, cost).As<t_trade_log_buy_consume_item>(), return_action__.Invoke);

    public override void BuyTradeGuardian(TradeUid tradeUid, int cost, Delegate_BuyTradeGuardian__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Buy(tradeUid, eTradeType.Guardian, cost).As<t_trade_log_buy_guardian>(), return_action__.Invoke);

    public override void GetMyTradeLogList(Delegate_GetMyTradeLogList__out__ return_action__, Current current__)
    {
        // Reading needs no deed. A character without a log is answered from a fresh one, so that
        // the reply has its six lists either way.
        var log = Service.Market.Logs.Find(Me.Uid.Value) ?? TradeLog.Create();
        return_action__(eSERVER_ERROR.SUCCESS, log.bought_items.Sent(), log.sold_items.Sent(), log.bought_equipment.Sent(), log.sold_equipment.Sent(), log.bought_guardians.Sent(), log.sold_guardians.Sent());
    }

    /// <summary>What has already given way to newer trades is gone, too.</summary>
    public override void RemoveTradeLog(
        TradeUid[]? equipBuyTradeUids, TradeUid[]? consumeBuyTradeUids, TradeUid[]? guardianBuyTradeUids, TradeUid[]? equipSellTradeUids, TradeUid[]? consumeSellTradeUids,
        TradeUid[]? guardianSellTradeUids, Delegate_RemoveTradeLog__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            TradeUid[]?[] all = [equipBuyTradeUids, consumeBuyTradeUids, guardianBuyTradeUids, equipSellTradeUids, consumeSellTradeUids, guardianSellTradeUids];
            // The six arrays become one set, and a null array counts as empty. The set is then
            // held against all six lists, so it does not matter in which array a trade was sent.
            var gone = all.SelectMany(static uids => uids ?? []).ToHashSet();
            // Refuses a request that names no trade at all. One that names only unknown trades
            // passes and removes nothing.
            Need(gone.Count > 0, eSERVER_ERROR.TRADE_REMOVE_LOG_COUNT_ZERO);
            // Without a log there is nothing to remove, and that is no error.
            if (deed.Touch(Service.Market.Logs, Me.Uid.Value) is not { } log) return;
            log.bought_equipment.RemoveAll(trade => gone.Contains(trade.trade_uid));
            log.bought_items.RemoveAll(trade => gone.Contains(trade.trade_uid));
            log.bought_guardians.RemoveAll(trade => gone.Contains(trade.trade_uid));
            log.sold_equipment.RemoveAll(trade => gone.Contains(trade.trade_uid));
            log.sold_items.RemoveAll(trade => gone.Contains(trade.trade_uid));
            log.sold_guardians.RemoveAll(trade => gone.Contains(trade.trade_uid));
        }, return_action__.Invoke);

    /// <summary>
    /// Reckoned anew at each reading from the first row of the rules. Without a row the wait is
    /// zero, which gives the present time.
    /// </summary>
    private DateTime NextSummary => Service.Now.AddSeconds(BasicInfo.Array_.FirstOrDefault()?.RefreshWaitTimeSecond ?? 0);

    /// <summary>Tells the client what its character offers. It forgets that whenever a character comes into play.</summary>
    private void TellListings()
    {
        var own = Service.Market.Of(Me.Uid);
        // Nothing need be sent for an empty list, since the client starts without listings anyway.
        if (own.Count == 0) return;
        _player.Lobby.OnMyTradeList([.. own.Select(static listing => listing.As<t_trade_character>())], All<t_trade_consume_item>(eTradeType.Consume),
            All<t_trade_equip_item>(eTradeType.Equipment), All<t_trade_guardian>(eTradeType.Guardian));

        // Sorts the listings by type from the one list fetched above. Each of them is thus told
        // twice: in the common list of t_trade_character and in the list of its own type.
        List<T> All<T>(eTradeType type) where T : Record, new() => [.. own.Where(listing => listing.terms.type == type).Select(static listing => listing.As<T>())];
    }

    /// <summary>The cheapest first.</summary>
    private List<T> Search<T>(eTradeType type, IEnumerable<int>? ids, int start, int count, Func<Listing, bool> takes) where T : Record, new()
    {
        // Taken once, so that all ids are judged at the same moment although the query runs later.
        var now = Service.Now;
        // Sorts by the cost of one, so ten for 50 come before a single one for 6. The uid settles
        // ties and keeps the order the same from page to page. Sorting must come before Skip and
        // Take, or a page would not hold the cheapest. A start of 100 with a count of 500 gives at
        // most the 101st to the 200th; negative numbers count as zero.
        return
        [
            .. (ids ?? []).Distinct().SelectMany(id => Service.Market.OnSale(type, id, now)).Where(takes)
                .OrderBy(static listing => listing.CostOfOne).ThenBy(static listing => listing.Uid.Value)
                .Skip(Math.Max(0, start)).Take(Math.Clamp(count, 0, MostListings)).Select(static listing => listing.As<T>()),
        ];
    }

    private static ItemArray Told(IEnumerable<(int Id, float LowestCost, int Count)> sums) =>
        new() { Items = [.. sums.Select(static sum => new Item { ItemId = sum.Id, LowCost = sum.LowestCost, Count = sum.Count })] };

    /// <summary>
    /// The owner's record comes from the same listing as the goods' record, each taking the columns
    /// that it knows.
    /// </summary>
    private static (t_trade_character Owner, T Listing) Told<T>(Listing listing) where T : Record, new() => (listing.As<t_trade_character>(), listing.As<T>());
}
