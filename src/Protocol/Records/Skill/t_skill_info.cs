namespace DB.game;

/// <summary>The level of an active skill.</summary>
[Wire(0xA178B481)]
public partial class t_skill_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;
    [Increase] public short level;
}
