/*
 * Base of the guardian listings that are for sale or expired, which add no fields of their own.
 * Unlike the item listings it has no expire_date; sale_expire_date is its only expiry.
 */
namespace DB.trade;

/// <summary>A guardian on the market, with the state that its own record has.</summary>
[Wire(0xA61C37FE)]
public partial class t_trade_guardian : Record
{
    [Key] public TradeUid trade_uid;
    public int cost;
    public GuardianUid guardian_uid;
    public int id;
    public DateTime sale_date;
    public DateTime sale_expire_date;
    public eTradeStatus status;
    public byte level;
    public int exp;
    [Length(2)] public byte[] passive_level;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sold_out_date;
}
