namespace DB.game;

/// <summary>The balance of a character in one currency.</summary>
[Wire(0xDB86DBBB)]
public partial class t_cost : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public eCostType type;
    [Increase] public int value;
    [Stamp] public DateTime update_date;
}
