namespace DB.game;

/// <summary>The guided tutorial that a character is in.</summary>
[Wire(0x9A2FA412)]
public partial class t_tutorial_force : t_game
{
    [Key] public CharacterUid character_uid;
    public int tutorial_id;
    public bool is_completed;
    [Stamp] public DateTime update_date;
}
