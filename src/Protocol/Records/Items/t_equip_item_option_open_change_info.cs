namespace DB.game;

/// <summary>New options offered for an item, until the player keeps or takes them.</summary>
[Wire(0xBB30ACBC)]
public partial class t_equip_item_option_open_change_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public ItemUid item_uid;
    [Length(3)] public int[] option_open_value_id;
}
