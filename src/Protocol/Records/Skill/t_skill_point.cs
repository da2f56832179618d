namespace DB.game;

/// <summary>The skill points of a character beside those that its level gives.</summary>
[Wire(0x052AAED7)]
public partial class t_skill_point : t_game
{
    [Key] public CharacterUid character_uid;
    [Increase] public short use_point;
    [Increase] public short etc_point;
    [Increase] public short etc_use_point;
}
