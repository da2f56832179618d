namespace DB.trade;

/// <summary>The register of a seller's listings.</summary>
[Wire(0x19CCC3C0)]
public partial class t_trade_character : Record
{
    [Key] public CharacterUid seller_character_uid;
    [Key] public TradeUid trade_uid;
    public eTradeStatus status;
    public eTradeType type;
}
