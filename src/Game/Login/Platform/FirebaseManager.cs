namespace Game;

/// <summary>The player's sign-in with an outside account, what the lobby said of it, and the messages of a phone's system.</summary>
public sealed partial class FirebaseManager : GlobalManager
{
    public eAuthResult authResult { get; private set; }

    public void SetAccountResult(eAuthResult result) => authResult = result;
}
