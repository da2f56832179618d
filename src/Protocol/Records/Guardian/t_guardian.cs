namespace DB.game;

/// <summary>A guardian that a character owns.</summary>
[Wire(0xA3F450E5)]
public partial class t_guardian : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public GuardianUid guardian_uid;
    public int id;
    public byte level;

    /// <summary>Gathered within the current level.</summary>
    public int exp;

    /// <summary>The level of each passive skill, in the order of the guardian's row.</summary>
    [Increase, Length(2)] public byte[] passive_level;

    public bool is_lock;

    /// <summary>The exploration that the guardian was sent on; 0 for none.</summary>
    public int exploration_id;

    public DateTime exploration_end_time;

    /// <summary>Whether the reward of that exploration was taken.</summary>
    public bool exploration_reward;
}
