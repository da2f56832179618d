namespace DB.game;

/// <summary>The name of a character and the account it belongs to.</summary>
[Wire(0x2B01F16D)]
public partial class t_character_name : t_game
{
    [Key] public CharacterUid character_uid;
    public AccountUid account_uid;
    public string name;
    public DateTime update_date;
}
