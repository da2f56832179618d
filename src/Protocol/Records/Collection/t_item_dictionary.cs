namespace DB.game;

/// <summary>One set of the item collection.</summary>
[Wire(0x9810699D)]
public partial class t_item_dictionary : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int id;

    /// <summary>Whether each item of the set was collected.</summary>
    [Length(5)] public bool[] item_clear;

    /// <summary>Whether the reward for each item was taken.</summary>
    [Length(5)] public bool[] item_reward;

    /// <summary>Whether the reward for the whole set was taken.</summary>
    public bool is_reward;
}
