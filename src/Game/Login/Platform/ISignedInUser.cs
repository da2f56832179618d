namespace Game;

/// <summary>A user of the service that vouches for accounts.</summary>
public interface ISignedInUser
{
    string Id { get; }

    /// <summary>What the game's servers take as proof. It is never logged or stored.</summary>
    Task<string> GetToken();
}
