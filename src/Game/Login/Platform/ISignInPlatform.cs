namespace Game;

/// <summary>
/// The sign-in dialogs of other companies, the service that vouches for their accounts, and its messages to this device. Tasks are
/// cancelled when the player gives up and fail when something goes wrong.
/// </summary>
public interface ISignInPlatform
{
    /// <summary>What keeps these services from working here; null when they work.</summary>
    string? Lacks { get; }

    /// <summary>Who is signed in with the service.</summary>
    ISignedInUser? User { get; }

    event Action? UserChanged;

    /// <summary>Lets the player sign in with his account and brings its token.</summary>
    Task<string> AskPlayer(AuthenticateType type);

    /// <summary>Ends the session of the account that the dialog knows.</summary>
    void Forget(AuthenticateType type);

    /// <summary>Signs in to the service with an account's token; some accounts need none, since the service asks the player itself.</summary>
    Task SignIn(AuthenticateType type, string token);

    void SignOut();

    /// <summary>Whether the device registers for messages when the program starts.</summary>
    bool RegistersForMessages { get; set; }

    Task RegisterForMessages();

    Task UnregisterFromMessages();
}
