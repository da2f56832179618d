using DB.game.pc.shared;

namespace Service;

/// <summary>A player's account with its characters.</summary>
internal sealed class Account(AccountRow row)
{
    public AccountRow Row => row;

    public PCSharedTables Shared { get; init; } = PCSharedTables.Create();

    public List<Character> Characters { get; } = [];

    public AccountUid Uid => row.account_uid;

    /// <summary>The development id that the player signs in with.</summary>
    public string Id => row.id;
}
