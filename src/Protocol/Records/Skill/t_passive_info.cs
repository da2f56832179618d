namespace DB.game;

/// <summary>The level of a passive skill.</summary>
[Wire(0x75AFA2DF)]
public partial class t_passive_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;
    [Increase] public short level;
}
