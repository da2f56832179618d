namespace DB.game;

/// <summary>How often a character did something in a period that starts anew.</summary>
[Wire(0x94783981)]
public partial class t_reset_date : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public eResetDateType type;

    /// <summary>Tells counters of one type apart, such as the modes whose entries are counted.</summary>
    [Key] public int id;

    public int count;
    public DateTime reset_date;
}
