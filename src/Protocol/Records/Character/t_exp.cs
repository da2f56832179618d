namespace DB.game;

/// <summary>The experience of a character.</summary>
[Wire(0x38533D43)]
public partial class t_exp : t_game
{
    [Key] public CharacterUid character_uid;
    [Increase] public ExpValueType value;
    [Stamp] public DateTime update_date;
}
