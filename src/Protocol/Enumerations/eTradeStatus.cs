namespace DB.trade;

/// <summary>How far a listing is.</summary>
public enum eTradeStatus : byte
{
    Sale = 0,
    SoldOut = 1,
    SaleExpire = 2,
}
