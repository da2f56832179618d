namespace Service;

/// <summary>How many bosses a character has had its part in.</summary>
[Wire(0x424F5353)]
internal sealed partial class FelledBosses : Record
{
    [Key] public CharacterUid character_uid;
    public int count;
}
