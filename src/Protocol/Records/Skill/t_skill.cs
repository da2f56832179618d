namespace DB.game;

/// <summary>The level of a skill with the date of its last change.</summary>
[Wire(0x00F39960)]
public partial class t_skill : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int skill_id;
    [Increase] public short skill_level;
    [Stamp] public DateTime update_date;
}
