namespace Service;

/// <summary>What a player has done in a fight for a mine.</summary>
[Wire(0x4D494E46)]
internal partial class KeptMineFighter : Record
{
    [Key] public CharacterUid character_uid;
    public bool is_attacker;
    public int lampstone;
    public int victories;
}
