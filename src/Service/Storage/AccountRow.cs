namespace Service;

/// <summary>Who signs in, and whom he played last.</summary>
[Wire(0x41434354)]
internal sealed partial class AccountRow : Record
{
    [Key] public AccountUid account_uid;

    /// <summary>The development id that the player signs in with.</summary>
    public string id;

    public CharacterUid last_character_uid;
}
