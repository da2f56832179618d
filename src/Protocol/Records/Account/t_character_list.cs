namespace DB.game.pc.shared;

/// <summary>The characters of an account. The arrays describe the same slots.</summary>
[Wire(0xF55BED14)]
public partial class t_character_list : Record
{
    [Key] public AccountUid account_uid;
    public DateTime block_period;
    [Length(12)] public eCharacterClassType[] character_class;
    [Length(12)] public CharacterUid[] character_uids;
    [Length(12)] public string[] character_names;
    public CharacterUid current_character_uid;
    public DateTime update_date;
}
