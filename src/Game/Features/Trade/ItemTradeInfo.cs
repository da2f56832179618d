using DB.trade;

namespace Game;

/// <summary>Something that the character offers on the market.</summary>
/// <param name="status">As the server last told it.</param>
/// <param name="registDate">When the sale begins.</param>
public sealed class ItemTradeInfo(TradeUid uid, eTradeStatus status, DateTime registDate, DateTime expireDate, object tradeInfo)
{
    private eTradeStatus _status = status;

    public TradeUid TradeUid { get; } = uid;

    public DateTime RegistDate { get; } = registDate;

    public DateTime ExpireDate { get; } = expireDate;

    /// <summary>The listing's record, as it came.</summary>
    public object TradeInfo { get; } = tradeInfo;

    /// <summary>An offer expires by the clock alone; nobody tells of it. What was sold stays sold.</summary>
    public eTradeStatus Status
    {
        get => _status != eTradeStatus.SoldOut && ExpireDate < NetworkDevice.Now ? eTradeStatus.SaleExpire : _status;
        set => _status = value;
    }

    /// <summary>It is registered, and its sale has not begun.</summary>
    public bool IsRegistWaiting => Status == eTradeStatus.Sale && RegistDate > NetworkDevice.Now;

    internal TradeGoods Goods { get; } = TradeGoods.Of(tradeInfo);

    public static ItemTradeInfo Of(t_trade_equip_item record) => new(record.trade_uid, record.status, record.sale_date, record.sale_expire_date, record);

    public static ItemTradeInfo Of(t_trade_consume_item record) => new(record.trade_uid, record.status, record.sale_date, record.sale_expire_date, record);

    public static ItemTradeInfo Of(t_trade_guardian record) => new(record.trade_uid, record.status, record.sale_date, record.sale_expire_date, record);
}
