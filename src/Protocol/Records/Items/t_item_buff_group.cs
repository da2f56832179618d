namespace DB.game;

/// <summary>A buff from an item, until it ends.</summary>
[Wire(0xA01AFEFA)]
public partial class t_item_buff_group : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int item_id;
    public DateTime end_date;
}
