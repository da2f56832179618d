/*
 * Keys a sale by seller and trade, and names the buyer as the other side. It repeats the enchant,
 * gem and option fields of t_trade_equip_item without deriving from it, so a field added there has
 * to be added here as well to be logged.
 */
namespace DB.trade;

/// <summary>A piece of equipment that a character sold.</summary>
[Wire(0x1C728B4B)]
public partial class t_trade_log_sell_equip_item : Record
{
    [Key] public CharacterUid seller_character_uid;
    [Key] public TradeUid trade_uid;
    public int cost;
    public ItemUid item_uid;
    public ItemId item_id;
    public DateTime sale_expire_date;
    public bool is_lock;
    public short enchant_level;
    public short enchant_count;
    public short enchant_try_max_count_reset_count;
    [Length(2)] public eItemGemColorType[] gem_socket_type;
    [Length(2)] public int[] gem_socket_item_id;
    public int option_open_exp;
    [Length(3)] public int[] option_open_value_id;
    public DateTime expire_date;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sale_date;
    public DateTime sold_out_date;
}
