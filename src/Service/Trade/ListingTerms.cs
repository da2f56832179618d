using DB.trade;

namespace Service;

/// <summary>Who offers something on the market, for how much and how long, and what came of it.</summary>
[Wire(0x5445524D)]
public sealed partial class ListingTerms : Record
{
    [Key] public TradeUid trade_uid;
    public eTradeType type;
    public eTradeStatus status;

    /// <summary>For all of it.</summary>
    public int cost;

    public DateTime sale_date;
    public DateTime sale_expire_date;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sold_out_date;
}
