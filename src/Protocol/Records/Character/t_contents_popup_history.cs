namespace DB.game;

/// <summary>Ten of the content popups that a character has been shown.</summary>
[Wire(0x79680F1F)]
public partial class t_contents_popup_history : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The number of this block of ten.</summary>
    [Key] public int pos;

    [Length(10)] public int[] contents_index;

    /// <summary>1 once the notice in the same place was read.</summary>
    [Length(10)] public int[] state;
}
