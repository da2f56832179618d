namespace DB.game;

/// <summary>How far an achievement is.</summary>
[Wire(0x430F7E11)]
public partial class t_achievement : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int achievement_id;

    /// <summary>The current step.</summary>
    public int level;

    public bool is_completed;
    public bool is_reward;
    [Increase] public long count;
    public DateTime update_date;
}
