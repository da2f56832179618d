namespace Game;

/// <summary>The player's sign-in with an outside account, and what the lobby said of it.</summary>
public sealed partial class FirebaseManager : GlobalManager
{
    public eAuthResult authResult { get; private set; }

    public void SetAccountResult(eAuthResult result) => authResult = result;
}
