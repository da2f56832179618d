namespace DB.game;

/// <summary>One boss of the boss collection.</summary>
[Wire(0xE1193978)]
public partial class t_boss_dictionary : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;

    /// <summary>Kills by difficulty: normal, hard.</summary>
    [Length(2)] public int[] kill_amount;

    /// <summary>By difficulty, the last step whose reward was taken.</summary>
    [Length(2)] public int[] reward_level;
}
