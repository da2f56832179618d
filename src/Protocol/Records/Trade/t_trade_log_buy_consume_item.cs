/*
 * Keys a purchase by buyer and trade, and names the seller as the other side. It leaves out the
 * status and the buyer's name that the listing has.
 */
namespace DB.trade;

/// <summary>A stack of consumables that a character bought.</summary>
[Wire(0xFC02F0E8)]
public partial class t_trade_log_buy_consume_item : Record
{
    [Key] public CharacterUid buyer_character_uid;
    [Key] public TradeUid trade_uid;
    public int cost;
    public ItemUid item_uid;
    public ItemId item_id;
    public DateTime sale_date;
    public DateTime sale_expire_date;
    public int count;
    public DateTime expire_date;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public DateTime sold_out_date;
}
