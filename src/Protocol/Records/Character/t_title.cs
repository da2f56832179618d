namespace DB.game;

/// <summary>Ten of the titles that a character owns.</summary>
[Wire(0x208D4C60)]
public partial class t_title : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The number of this block of ten.</summary>
    [Key] public int pos;

    /// <summary>0 for a free place.</summary>
    [Length(10)] public short[] title_id;

    /// <summary>When the title in the same place ends; the minimum date for one that stays.</summary>
    [Length(10)] public DateTime[] expire_date;
}
