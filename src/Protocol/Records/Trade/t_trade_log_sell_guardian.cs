/*
 * Keys a sale by seller and trade, and names the buyer as the other side. The guardian's state has
 * the same fields as in the log of purchases.
 */
namespace DB.trade;

/// <summary>A guardian that a character sold.</summary>
[Wire(0xDCBF1DB6)]
public partial class t_trade_log_sell_guardian : Record
{
    [Key] public CharacterUid seller_character_uid;
    [Key] public TradeUid trade_uid;
    public int cost;
    public GuardianUid guardian_uid;
    public int id;
    public DateTime sale_expire_date;
    public byte level;
    public int exp;
    [Length(2)] public byte[] passive_level;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sale_date;
    public DateTime sold_out_date;
}
