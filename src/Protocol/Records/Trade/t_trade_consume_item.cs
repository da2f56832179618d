/*
 * Base of the consumable listings that are for sale, expired or sold out. Those types add no
 * fields, so a change here reaches all three.
 */
namespace DB.trade;

/// <summary>A stack of consumables on the market.</summary>
[Wire(0xA27481E7)]
public partial class t_trade_consume_item : Record
{
    [Key] public TradeUid trade_uid;

    /// <summary>The price of the whole stack.</summary>
    public int cost;

    public ItemUid item_uid;
    public ItemId item_id;
    public DateTime sale_date;
    public DateTime sale_expire_date;
    public eTradeStatus status;
    /// <summary>
    /// As cost covers the stack, 10 pieces at a cost of 500 come to 50 each.
    /// </summary>
    public int count;
    public DateTime expire_date;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sold_out_date;
}
