/*
 * Keeps the character's trade log in TradeLogList, newest first. The first request for it fetches
 * six lists from the server, one for each pairing of bought or sold with consumable, equipment or
 * guardian, and merges them into entries that keep their record. Purchases add entries without a
 * new fetch, and entries are removed here only once the server has agreed.
 */
using DB.trade;

namespace Game;

// What the character bought and sold. It is fetched when somebody first asks for it.
public static partial class ItemTradeManager
{
    /// <summary>Fetches the log, unless it is here.</summary>
    /// <param name="onFinish">Is not called when there was no answer.</param>
    public static void UpdateTradeLogList(Action<bool>? onFinish)
    {
        if (State.HasLog) onFinish?.Invoke(true);
        else
            Ask(
                static server => server.GetMyTradeLogList(),
                static reply =>
                {
                    // Set only by a good answer, so after a refusal the next call asks again.
                    State.HasLog = true;
                    UpdateTradeLogList(
                        reply.outTradeLogBuyConsumeItemList, reply.outTradeLogSellConsumeItemList, reply.outTradeLogBuyEquipmentItemList,
                        reply.outTradeLogSellEquipmentItemList, reply.outTradeLogBuyGuardianList, reply.outTradeLogSellGuardianList);
                },
                onFinish).LeaveRunning();
    }

    public static void UpdateTradeLogList(
        List<t_trade_log_buy_consume_item> outTradeLogBuyConsumeItemList, List<t_trade_log_sell_consume_item> outTradeLogSellConsumeItemList,
        List<t_trade_log_buy_equip_item> outTradeLogBuyEquipmentItemList, List<t_trade_log_sell_equip_item> outTradeLogSellEquipmentItemList,
        List<t_trade_log_buy_guardian> outTradeLogBuyGuardianList, List<t_trade_log_sell_guardian> outTradeLogSellGuardianList)
    {
        // The fetched lists replace everything, including purchases that AddTradeLogList put in
        // before the first fetch. A list that is null counts as empty.
        TradeLogList.Clear();
        TradeLogList.AddRange((outTradeLogBuyConsumeItemList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        TradeLogList.AddRange((outTradeLogSellConsumeItemList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        TradeLogList.AddRange((outTradeLogBuyEquipmentItemList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        TradeLogList.AddRange((outTradeLogSellEquipmentItemList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        TradeLogList.AddRange((outTradeLogBuyGuardianList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        TradeLogList.AddRange((outTradeLogSellGuardianList ?? []).Select(static row => new ItemTradeLog(row.trade_uid, row.sold_out_date, row)));
        SortLog();
    }

    public static void AddTradeLogList(TradeUid uid, DateTime registDate, object tradeInfo)
    {
        TradeLogList.Add(new ItemTradeLog(uid, registDate, tradeInfo));
        SortLog();
    }

    /// <summary>
    /// An unknown uid gives false without a request, and onFinish is not called then.
    /// </summary>
    public static Task<bool> RemoveTradeLog(TradeUid uid, Action<bool>? onFinish) =>
        TradeLogList.Find(entry => entry.TradeUid == uid) is { } entry ? RemoveTradeLog([entry], onFinish) : Task.FromResult(false);

    /// <summary>
    /// Passes a copy, so that entries added while the request is under way are not removed with the
    /// rest.
    /// </summary>
    public static Task<bool> RemoveTradeLogAll(Action<bool>? onFinish) => RemoveTradeLog([.. TradeLogList], onFinish);

    private static Task<bool> RemoveTradeLog(List<ItemTradeLog> entries, Action<bool>? onFinish)
    {
        // The six arrays have the same type, so the compiler would not notice two of them swapped.
        // The class of LogInfo decides where a uid goes: a sold guardian is sent in the last array
        // alone.
        return Ask(
            server => server.RemoveTradeLog(
                Of<t_trade_log_buy_equip_item>(), Of<t_trade_log_buy_consume_item>(), Of<t_trade_log_buy_guardian>(),
                Of<t_trade_log_sell_equip_item>(), Of<t_trade_log_sell_consume_item>(), Of<t_trade_log_sell_guardian>()),
            _ => TradeLogList.RemoveAll(entries.Contains),
            onFinish);

        TradeUid[] Of<T>() => [.. entries.Where(static entry => entry.LogInfo is T).Select(static entry => entry.TradeUid)];
    }

    /// <summary>
    /// The operands are swapped to put later dates first: 12:00 comes before 10:00. Entries of
    /// equal date keep the order in which they were added.
    /// </summary>
    private static void SortLog() => TradeLogList.SortStably(static (one, other) => other.TradeDate.CompareTo(one.TradeDate));
}
