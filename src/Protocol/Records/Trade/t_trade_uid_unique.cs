namespace DB.trade;

/// <summary>The register of listing ids.</summary>
[Wire(0x35C6F07A)]
public partial class t_trade_uid_unique
{
    [Key] public TradeUid trade_uid;
}
