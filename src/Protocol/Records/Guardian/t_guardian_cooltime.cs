namespace DB.game;

/// <summary>Until when a group of guardian skills is cooling down.</summary>
[Wire(0x591CA0EF)]
public partial class t_guardian_cooltime : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public short group_id;
    public DateTime cool_time;
}
