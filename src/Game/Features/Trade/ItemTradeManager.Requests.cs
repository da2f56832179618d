/*
 * Sends the market's requests to the server and carries the answers over into the client's own
 * lists. Summaries are stored in State, while searches hand their offers straight to the caller.
 * Registering, cancelling and collecting go through the private Ask, which changes the character's
 * list of offers before it reports to onFinish. Buying calls Requests.Ask directly, writes the
 * purchase to the trade log and tells its outcome by the returned task.
 */
using DB.game;
using DB.trade;
using MultiGame;
using ZozivuVIR;

namespace Game;

// onFinish hears of an answer, good or bad, when all it changes has changed. Without any answer it is not called.
public static partial class ItemTradeManager
{
    /// <summary>The lowest prices of these pieces of equipment, as far as they are what is looked for.</summary>
    internal static Task UpdateTradeEquipItemSummary(ItemId[] itemIds, TradeBounds wanted) => Requests.Ask(
        server => server.GetTradeSummaryEquipmentItemsFromItemIDs(
            itemIds, wanted.MinSockets, wanted.MaxSockets, wanted.MinEnchant, wanted.MaxEnchant, wanted.MinOptions, wanted.MaxOptions),
        static reply => State.Equipment = reply.outEquipmentItems);

    /// <summary>
    /// The answer replaces the whole summary in State; the task itself carries no prices, so
    /// callers read them there after awaiting it.
    /// </summary>
    public static Task UpdateTradeConsumeItemSummary() =>
        Requests.Ask(static server => server.GetTradeSummaryConsume(), static reply => State.Consumables = reply.outConsumeItems);

    public static Task UpdateTradeGuardianSummary() =>
        Requests.Ask(static server => server.GetTradeSummaryGuardian(), static reply => State.Guardians = reply.outGuardians);

    /// <param name="quiet">Without the indicator, for a list that is in sight already.</param>
    internal static async Task<List<t_trade_equip_item>> GetTradeEquipmentItems(ItemId itemId, int startLimitIndex, int limitCount, TradeBounds wanted, bool quiet = false)
    {
        List<t_trade_equip_item>? found = null;
        await Requests.Ask(
            server => server.GetTradeEquipmentItemsFromItemIDs(
                [itemId], startLimitIndex, limitCount, wanted.MinSockets, wanted.MaxSockets, wanted.MinEnchant, wanted.MaxEnchant, wanted.MinOptions, wanted.MaxOptions),
            reply => found = reply.outEquipmentItems, quiet);
        // The list is filled only by the reply handler. When that has not run, the caller gets an
        // empty list, which looks the same as a search that found no offers.
        return found ?? [];
    }

    /// <inheritdoc cref="GetTradeEquipmentItems"/>
    public static async Task<List<t_trade_consume_item>> GetTradeConsumeItems(
        ItemId itemId, int startLimitIndex, int limitCount, short itemCountMin, short itemCountMax, bool quiet = false)
    {
        List<t_trade_consume_item>? found = null;
        await Requests.Ask(
            server => server.GetTradeConsumeItemsFromItemIDs([itemId], startLimitIndex, limitCount, itemCountMin, itemCountMax),
            reply => found = reply.outConsumeItems, quiet);
        return found ?? [];
    }

    /// <summary>Offers of all guardians of a group.</summary>
    public static Task<List<t_trade_guardian>> GetTradeGuardians(int guardianGroupId, int startLimitIndex, int limitCount, bool quiet = false) =>
        GetTradeGuardians([.. TBL.Guardian.Guardian.Array_.Where(row => row.GroupID == guardianGroupId).Select(static row => row.ID)], startLimitIndex, limitCount, quiet);

    /// <summary>What the cheapest offer of the same thing asks for one; none where nobody offers it.</summary>
    internal static async Task<float?> FindLowestPrice(t_item? item, t_guardian? guardian)
    {
        // One request is made, starting at index 0, so the result is the lowest price among these
        // offers and not necessarily among all that exist.
        const int MostOffers = 100;
        // The item is looked at first, and the guardian counts only when the item is null or of
        // another class. Stacks of 1 to 32767 are let in, because the price is worked out for one
        // piece later. For equipment the piece's own enchant level is the lower bound: a piece at
        // 7 is compared with offers from 7 to 255. The level has to fit into a byte, since the
        // cast would wrap a larger one.
        IEnumerable<object> offers = item switch
        {
            t_consume_item => await GetTradeConsumeItems(item.item_id, 0, MostOffers, 1, short.MaxValue),
            // A plain piece says nothing of what an enchanted one is worth.
            t_equip_item piece => await GetTradeEquipmentItems(item.item_id, 0, MostOffers, new(0, byte.MaxValue, (byte)piece.enchant_level, byte.MaxValue, 0, byte.MaxValue)),
            // Not all of its group: a higher grade is worth many times as much.
            _ when guardian is not null => await GetTradeGuardians([guardian.id], 0, MostOffers),
            _ => [],
        };
        // Cost is for the whole offer, so 10 pieces for 25 come to 2.5 each; the cast takes effect
        // before the division and keeps the fraction. Min over nullable values gives null for an
        // empty sequence, where plain floats would throw.
        return offers.Select(TradeGoods.Of).Min(static offer => (float?)offer.Cost / offer.Count);
    }

    /// <summary>
    /// The new entry is built from the record in the reply and not from the arguments, so its uid,
    /// status and dates are the server's. The task returned has no result; success is told through
    /// onFinish.
    /// </summary>
    public static Task RegistEquipItem(ItemUid uid, int cost, Action<bool>? onFinish) => Ask(
        server => server.RegistTradeEquipmentItem(uid, cost),
        static reply => AddTradeList(ItemTradeInfo.Of(reply.outEquipmentItem)), onFinish);

    public static Task RegistConsumeItem(ItemUid uid, int count, int cost, Action<bool>? onFinish) => Ask(
        server => server.RegistTradeConsumeItem(uid, count, cost),
        static reply => AddTradeList(ItemTradeInfo.Of(reply.outConsumeItem)), onFinish);

    public static Task RegistGuardian(GuardianUid uid, int cost, Action<bool>? onFinish) => Ask(
        server => server.RegistTradeGuardian(uid, cost),
        static reply => AddTradeList(ItemTradeInfo.Of(reply.outGuardian)), onFinish);

    /// <summary>Takes back what is on sale.</summary>
    public static Task CancelTrade(TradeUid uid, eTradeType tradeType, Action<bool>? onFinish) =>
        Ask(server => server.CancelTrade(uid, tradeType), _ => RemoveTradeList(uid), onFinish);

    /// <summary>Collects what was paid.</summary>
    public static Task RewardSoldOut(TradeUid uid, eTradeType tradeType, Action<bool>? onFinish) =>
        Ask(server => server.RewardTradeSoldOutCost(uid, tradeType), _ => RemoveTradeList(uid), onFinish);

    /// <summary>Takes back what nobody bought.</summary>
    public static Task ReturnTradeExpire(TradeUid uid, eTradeType tradeType, Action<bool>? onFinish) =>
        Ask(server => server.ReturnTradeExpire(uid, tradeType), _ => RemoveTradeList(uid), onFinish);

    /// <summary>
    /// The log entry is added even if the log has not been fetched yet; HasLog stays as it is, so a
    /// later fetch still takes place and replaces the entry.
    /// </summary>
    public static Task<bool> BuyEquipItem(TradeUid uid, int cost) => Requests.Ask(
        server => server.BuyTradeEquipmentItem(uid, cost),
        static reply =>
        {
            AddTradeLogList(reply.outBuyLogItem.trade_uid, reply.outBuyLogItem.sold_out_date, reply.outBuyLogItem);
            // The cast requires that the goods of this record are equipment; any other class would
            // throw, after the log entry has been added.
            Global.UIManager.ShowItemDropWidget((t_equip_item)TradeGoods.Of(reply.outBuyLogItem).Item!);
        });

    public static Task<bool> BuyConsumeItem(TradeUid uid, int cost) => Requests.Ask(
        server => server.BuyTradeConsumeItem(uid, cost),
        static reply =>
        {
            AddTradeLogList(reply.outBuyLogItem.trade_uid, reply.outBuyLogItem.sold_out_date, reply.outBuyLogItem);
            Global.UIManager.ShowItemDropWidget((t_consume_item)TradeGoods.Of(reply.outBuyLogItem).Item!);
        });

    /// <summary>
    /// Unlike the other two purchases, this one only writes the log and shows no drop widget.
    /// </summary>
    public static Task<bool> BuyGuardian(TradeUid uid, int cost) => Requests.Ask(
        server => server.BuyTradeGuardian(uid, cost),
        static reply => AddTradeLogList(reply.outBuyLogGuardian.trade_uid, reply.outBuyLogGuardian.sold_out_date, reply.outBuyLogGuardian));

    private static async Task<List<t_trade_guardian>> GetTradeGuardians(int[] ids, int startLimitIndex, int limitCount, bool quiet = false)
    {
        List<t_trade_guardian>? found = null;
        // A group without rows in the guardian table gives no ids; the server is not asked then,
        // and the result is an empty list.
        if (ids.Length > 0)
            await Requests.Ask(server => server.GetTradeGuardianFromGuardianIDs(ids, startLimitIndex, limitCount), reply => found = reply.outGuardians, quiet);
        return found ?? [];
    }

    /// <summary>
    /// Joins the callback to a request for the methods that take onFinish, those of the trade log
    /// included. Exactly one of the two handlers answers: a good reply is applied and reported as
    /// true, a refusal is reported as false and leaves the lists alone.
    /// </summary>
    private static Task<bool> Ask<TReply>(Func<ServerPrx, ValueTask<TReply>> request, Action<TReply> apply, Action<bool>? onFinish)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() => Requests.Ask(
        request,
        reply =>
        {
            // Must come before onFinish, whose receiver may read the lists at once: after
            // CancelTrade, for instance, the offer is already gone from them. If applying throws,
            // onFinish is not reached.
            apply(reply);
            onFinish?.Invoke(true);
        },
        refused: _ =>
        {
            onFinish?.Invoke(false);
            return false;
        });
}
