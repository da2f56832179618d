/*
 * Keys a purchase by buyer and trade, with the guardian's level, exp and passive levels in the
 * row. It is not derived from t_trade_guardian, so changes there don't reach it.
 */
namespace DB.trade;

/// <summary>A guardian that a character bought.</summary>
[Wire(0xBC4BDC6F)]
public partial class t_trade_log_buy_guardian : Record
{
    [Key] public CharacterUid buyer_character_uid;
    [Key] public TradeUid trade_uid;
    public int cost;
    public GuardianUid guardian_uid;
    public int id;
    public DateTime sale_date;
    public DateTime sale_expire_date;
    public byte level;
    public int exp;
    [Length(2)] public byte[] passive_level;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public DateTime sold_out_date;
}
