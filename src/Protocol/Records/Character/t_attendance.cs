namespace DB.game;

/// <summary>The last attendance of a character in a month.</summary>
[Wire(0x773214AE)]
public partial class t_attendance : t_game
{
    [Key] public CharacterUid character_uid;
    public int year;
    public int month;
    public int day;

    /// <summary>The place of the current reward among those of the month.</summary>
    public int continue_index;

    public bool is_reward;
}
