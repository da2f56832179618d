namespace Game;

/// <summary>Something that the character bought or sold.</summary>
public sealed class ItemTradeLog(TradeUid uid, DateTime tradeDate, object logInfo)
{
    public TradeUid TradeUid { get; } = uid;

    public DateTime TradeDate { get; } = tradeDate;

    /// <summary>The record, as it came; its class tells what was traded, and from whom to whom.</summary>
    public object LogInfo { get; } = logInfo;

    internal TradeGoods Goods { get; } = TradeGoods.Of(logInfo);
}
