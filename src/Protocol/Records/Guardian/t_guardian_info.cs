namespace DB.game;

/// <summary>The guardian at a character's side and the room for others.</summary>
[Wire(0xB17AB20E)]
public partial class t_guardian_info : t_game
{
    [Key] public CharacterUid character_uid;
    public GuardianUid equip_guardian_uid;
    [Increase] public byte InventoryAddCount;
}
