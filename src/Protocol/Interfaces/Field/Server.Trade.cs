/*
 * Market operations: browsing goes from summaries to single listings, and a listing is registered,
 * then bought, cancelled, returned on expiry or paid out. Equipment, consumables and guardians
 * have parallel calls with row types of their own, while the calls that settle one's own listing
 * are shared. Past trades are read as logs and removed by uid.
 */
using DB.trade;
using DB.trade.Summary;
using Shared;

namespace MultiGame;

/// <summary>The market, where players sell to each other.</summary>
partial interface Server
{
    eSERVER_ERROR GetTradeSummaryConsume(out ItemArray outConsumeItems, out DateTime outNextRefreshTime);
    /// <summary>
    /// Six byte bounds stand side by side, min before max for gem slots, enchant level and opened
    /// options; swapped ones would still compile.
    /// </summary>
    eSERVER_ERROR GetTradeSummaryEquipmentItemsFromItemIDs(ItemId[]? itemIds, byte gemSlotMin, byte gemSlotMax, byte enchantLevelMin,
        byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax, out ItemArray outEquipmentItems,
        out DateTime outNextRefreshTime);
    eSERVER_ERROR GetTradeSummaryGuardian(out GuardianArray outGuardians, out DateTime outNextRefreshTime);
    /// <summary>
    /// startLimitIndex and limitCount ask for one stretch of the listings, which the summaries do
    /// not offer.
    /// </summary>
    eSERVER_ERROR GetTradeConsumeItemsFromItemIDs(ItemId[]? itemIds, int startLimitIndex, int limitCount, short itemCountMin,
        short itemCountMax, out List<t_trade_consume_item> outConsumeItems);
    eSERVER_ERROR GetTradeEquipmentItemsFromItemIDs(ItemId[]? itemIds, int startLimitIndex, int limitCount, byte gemSlotMin,
        byte gemSlotMax, byte enchantLevelMin, byte enchantLevelMax, byte optionOpenCountMin, byte optionOpenCountMax,
        out List<t_trade_equip_item> outEquipmentItems);
    eSERVER_ERROR GetTradeGuardianFromGuardianIDs(int[]? guardianIds, int startLimitIndex, int limitCount,
        out List<t_trade_guardian> outGuardians);

    eSERVER_ERROR RegistTradeEquipmentItem(ItemUid itemUid, int cost, out t_trade_character outTradeCharacter,
        out t_trade_equip_item outEquipmentItem);
    /// <summary>
    /// Only this registration takes a count; equipment and guardians are listed singly, by uid.
    /// </summary>
    eSERVER_ERROR RegistTradeConsumeItem(ItemUid itemUid, int count, int cost, out t_trade_character outTradeCharacter,
        out t_trade_consume_item outConsumeItem);
    eSERVER_ERROR RegistTradeGuardian(GuardianUid guardianUid, int cost, out t_trade_character outTradeCharacter,
        out t_trade_guardian outGuardian);
    /// <summary>
    /// This call and the next two serve all kinds of goods, so tradeType travels with the uid.
    /// </summary>
    eSERVER_ERROR CancelTrade(TradeUid tradeUid, eTradeType tradeType);
    eSERVER_ERROR ReturnTradeExpire(TradeUid tradeUid, eTradeType tradeType);
    eSERVER_ERROR RewardTradeSoldOutCost(TradeUid tradeUid, eTradeType tradeType);

    /// <summary>
    /// The buyer sends the cost along with the uid, and gets back a row of the buy log rather than
    /// the listing.
    /// </summary>
    eSERVER_ERROR BuyTradeEquipmentItem(TradeUid tradeUid, int cost, out t_trade_log_buy_equip_item outBuyLogItem);
    eSERVER_ERROR BuyTradeConsumeItem(TradeUid tradeUid, int cost, out t_trade_log_buy_consume_item outBuyLogItem);
    eSERVER_ERROR BuyTradeGuardian(TradeUid tradeUid, int cost, out t_trade_log_buy_guardian outBuyLogGuardian);

    eSERVER_ERROR GetMyTradeLogList(out List<t_trade_log_buy_consume_item> outTradeLogBuyConsumeItemList,
        out List<t_trade_log_sell_consume_item> outTradeLogSellConsumeItemList,
        out List<t_trade_log_buy_equip_item> outTradeLogBuyEquipmentItemList,
        out List<t_trade_log_sell_equip_item> outTradeLogSellEquipmentItemList,
        out List<t_trade_log_buy_guardian> outTradeLogBuyGuardianList, out List<t_trade_log_sell_guardian> outTradeLogSellGuardianList);
    /// <summary>
    /// Each uid goes into the array of its kind and side. The order here is all buys, then all
    /// sells, equipment first; GetMyTradeLogList pairs buy with sell and starts with consumables.
    /// The six arrays share one type, so a swapped argument still compiles.
    /// </summary>
    eSERVER_ERROR RemoveTradeLog(TradeUid[]? equipBuyTradeUids, TradeUid[]? consumeBuyTradeUids, TradeUid[]? guardianBuyTradeUids,
        TradeUid[]? equipSellTradeUids, TradeUid[]? consumeSellTradeUids, TradeUid[]? guardianSellTradeUids);
}
