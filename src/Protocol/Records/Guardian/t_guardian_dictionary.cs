namespace DB.game;

/// <summary>One group of the guardian collection.</summary>
[Wire(0x5437C684)]
public partial class t_guardian_dictionary : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int group_id;
    public short step;
    public short point;
}
