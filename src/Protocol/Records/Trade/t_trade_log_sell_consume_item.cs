/*
 * Keys a sale by seller and trade, and names the buyer as the other side. sale_date stands near
 * the end here, unlike in the log of purchases.
 */
namespace DB.trade;

/// <summary>A stack of consumables that a character sold.</summary>
[Wire(0x6A4685F9)]
public partial class t_trade_log_sell_consume_item : Record
{
    [Key] public CharacterUid seller_character_uid;
    [Key] public TradeUid trade_uid;
    public int cost;
    public ItemUid item_uid;
    public ItemId item_id;
    public DateTime sale_expire_date;
    public int count;
    public DateTime expire_date;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sale_date;
    public DateTime sold_out_date;
}
