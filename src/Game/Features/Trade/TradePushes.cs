/*
 * Connects the lobby's market callbacks with ItemTradeManager. One push hands over the character's
 * own listings; the three kinds of sale meet in NoteSale, which logs the sale and marks the
 * listing as sold out.
 */
using DB.trade;
using OutGame;
using ZozivuVIR;

namespace Game;

internal sealed class TradePushes : FeaturePushes
{
    /// <summary>
    /// The same four lines serve for starting and stopping, as the flag says. The fields go by ref
    /// because adding or removing a handler makes a new delegate that has to be stored back.
    /// </summary>
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.OnMyTradeList_Callback__, OnMyTradeList);
        Pushes.Hear(on, ref lobby.OnTradeSellEquipmentItem_Callback__, OnEquipmentSold);
        Pushes.Hear(on, ref lobby.OnTradeSellConsumeItem_Callback__, OnItemSold);
        Pushes.Hear(on, ref lobby.OnTradeSellGuardian_Callback__, OnGuardianSold);
    }

    private static void OnMyTradeList(
        List<t_trade_character> characters, List<t_trade_consume_item> items, List<t_trade_equip_item> equipment, List<t_trade_guardian> guardians, Current _) =>
        ItemTradeManager.UpdateMyTradeList(characters, items, equipment, guardians);

    private static void OnEquipmentSold(t_trade_log_sell_equip_item log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    private static void OnItemSold(t_trade_log_sell_consume_item log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    private static void OnGuardianSold(t_trade_log_sell_guardian log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    /// <summary>
    /// The log is an object because the three sale records differ in type.
    /// </summary>
    private static void NoteSale(TradeUid trade, DateTime soldOut, object log)
    {
        ItemTradeManager.AddTradeLogList(trade, soldOut, log);
        ItemTradeManager.UpdateTradeStatus(trade, eTradeStatus.SoldOut);
    }
}
