namespace DB.game;

/// <summary>One thing that a character has reached: a step, a rank, a floor.</summary>
[Wire(0x00E2576E)]
public partial class t_contents_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public eContentsInfoType type;
    [Increase] public int value;
    [Stamp] public DateTime update_date;
}
