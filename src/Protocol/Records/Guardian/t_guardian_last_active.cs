namespace DB.game;

/// <summary>The guardian skill that a character used last.</summary>
[Wire(0x1750CFD4)]
public partial class t_guardian_last_active : t_game
{
    [Key] public CharacterUid character_uid;
    public int id;
    public DateTime end_date;
}
