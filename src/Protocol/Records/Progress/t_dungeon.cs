namespace DB.game;

/// <summary>What a character has done in a dungeon or raid.</summary>
[Wire(0xC2CC3A1C)]
public partial class t_dungeon : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;

    /// <summary>The highest level cleared; -1 for none.</summary>
    public short is_clear = -1;

    public bool is_first_reward;

    /// <summary>Entries by level.</summary>
    [Length(2)] public short[] entry_count;

    /// <summary>By level, until when its entries count.</summary>
    [Length(2)] public DateTime[] reset_date;

    public DateTime update_date;
}
