namespace DB.trade;

/// <summary>What a listing offers.</summary>
public enum eTradeType : byte
{
    Equipment = 0,
    Consume = 1,
    Guardian = 2,
}
