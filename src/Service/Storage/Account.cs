using DB.game.pc.shared;

namespace Service;

/// <summary>A player's account with its characters.</summary>
internal sealed class Account
{
    public AccountUid Uid;

    /// <summary>The development id that the player signs in with.</summary>
    public string Id = "";

    public CharacterUid LastCharacter;
    public PCSharedTables Shared = PCSharedTables.Create();
    public List<Character> Characters = [];

    /// <summary>Something was changed that is not saved yet.</summary>
    public bool IsChanged { get; set; }
}
