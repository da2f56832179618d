/*
 * Answers these market calls without touching a listing or the log: the void methods ignore their
 * arguments and only call Unbuilt.Tell, and the bool one returns what Unbuilt.Answer makes of
 * false.
 */
using DB.trade;

namespace Game;

/// <summary>What players sell each other.</summary>
public static partial class ItemTradeManager
{
    public static void ResetAll() => Unbuilt.Tell();

    public static void UpdateMyTradeList(
        List<t_trade_character> outTradeCharacterList, List<t_trade_consume_item> outTradeConsumeItemList, List<t_trade_equip_item> outTradeEquipmentItemList,
        List<t_trade_guardian> outTradeGuardianList) => Unbuilt.Tell();

    public static void AddTradeLogList(TradeUid uid, DateTime registDate, object tradeInfo) => Unbuilt.Tell();

    public static void UpdateTradeStatus(TradeUid uid, eTradeStatus status) => Unbuilt.Tell();

    /// <summary>Something was sold, or has run out.</summary>
    public static bool IsNeedNotification() => Unbuilt.Answer(false);
}
