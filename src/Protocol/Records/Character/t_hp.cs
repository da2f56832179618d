namespace DB.game;

/// <summary>The hit points that a character has left.</summary>
[Wire(0xEB89E187)]
public partial class t_hp : t_game
{
    [Key] public CharacterUid character_uid;
    public HealthPoint value;
    public DateTime update_date;
}
