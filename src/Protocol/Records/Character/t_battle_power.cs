namespace DB.game;

/// <summary>The battle power of a character.</summary>
[Wire(0x80E4E38E)]
public partial class t_battle_power : t_game
{
    [Key] public CharacterUid character_uid;
    public int value;
    public DateTime update_date;
}
