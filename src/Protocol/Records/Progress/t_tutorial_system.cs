namespace DB.game;

/// <summary>Ten of the tutorials of single features that a character has seen.</summary>
[Wire(0x36FB202E)]
public partial class t_tutorial_system : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The number of this block of ten.</summary>
    [Key] public int pos;

    [Length(10)] public int[] tutorial_id;
}
