namespace DB.game;

/// <summary>Ten of the quests that a character has done.</summary>
[Wire(0xA362BFF8)]
public partial class t_quest_clear : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The number of this block of ten.</summary>
    [Key] public int pos;

    /// <summary>0 for a free place.</summary>
    [Length(10)] public int[] quest_id;

    public DateTime update_date;
}
