namespace DB.game.ranking;

/// <summary>Whose quantity a ranking counts.</summary>
[Wire(0xD035FF93)]
public partial class t_base_total_record : Record
{
    [Key] public CharacterUid character_uid;
}
