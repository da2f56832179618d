namespace DB.game;

/// <summary>Who a character is: its class, level and worn title.</summary>
[Wire(0xDF872DE7)]
public partial class t_character : t_game
{
    [Key] public CharacterUid character_uid;
    public eCharacterClassType class_type;
    public short level;

    /// <summary>The title that the character wears; 0 for none.</summary>
    public short title_id;

    public DateTime update_date;
    public DateTime last_free_costume_gacha_date;

    /// <summary>Bag expansions bought, and so the place of its row among the capacities of the bag.</summary>
    [Increase] public byte inventory_expansion_count;
}
