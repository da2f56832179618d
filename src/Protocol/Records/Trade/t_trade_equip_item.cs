/*
 * Base of the equipment listings that are for sale, expired or sold out, which add no fields of
 * their own. It has no count, unlike a consumable listing, so cost is for the one piece.
 */
namespace DB.trade;

/// <summary>A piece of equipment on the market, with the state that its item record has.</summary>
[Wire(0x030A88D4)]
public partial class t_trade_equip_item : Record
{
    [Key] public TradeUid trade_uid;
    public int cost;
    public ItemUid item_uid;
    public ItemId item_id;
    public DateTime sale_date;
    public DateTime sale_expire_date;
    public eTradeStatus status;
    public bool is_lock;
    public short enchant_level;
    public short enchant_count;
    public short enchant_try_max_count_reset_count;
    /// <summary>
    /// Has the same length as gem_socket_item_id, so a change to the number of sockets must be made
    /// to both.
    /// </summary>
    [Length(2)] public eItemGemColorType[] gem_socket_type;
    [Length(2)] public int[] gem_socket_item_id;
    public int option_open_exp;
    [Length(3)] public int[] option_open_value_id;
    public DateTime expire_date;
    public AccountUid seller_account_uid;
    public CharacterUid seller_character_uid;
    public string seller_name;
    public AccountUid buyer_account_uid;
    public CharacterUid buyer_character_uid;
    public string buyer_name;
    public DateTime sold_out_date;
}
