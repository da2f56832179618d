using DB;
using DB.trade;

namespace Game;

/// <summary>Whether the character has room for what comes from the market.</summary>
internal static class TradeRoom
{
    public static bool Has(TradeGoods goods) => goods.Type switch
    {
        eTradeType.Guardian => !RecordHost.Player.CheckGuardianInventoryIsFull(1),
        eTradeType.Consume => !RecordHost.Player.CheckStorageIsFull(goods.Item!.item_id, goods.Count),
        _ => !RecordHost.Player.CheckInventoryIsFull(1),
    };
}
