namespace DB.game;

/// <summary>An accepted quest and how far its current task is.</summary>
[Wire(0x4FF2E8B0)]
public partial class t_quest : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;

    /// <summary>The place of the current task among those of the quest.</summary>
    public int task_index;

    [Increase] public int quantity;
    public bool is_new;
    public bool completed;
    public DateTime update_date;
}
