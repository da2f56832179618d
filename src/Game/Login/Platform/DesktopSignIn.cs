/*
 * Answers for FirebaseManager as its default platform. Because Lacks is not null,
 * FirebaseManager.Initialize ends before it sets _auth, and its sign-ins then end as failed.
 */
namespace Game;

/// <summary>The dialogs and services exist on phones only; here each request fails at once and says so.</summary>
public sealed class DesktopSignIn : ISignInPlatform
{
    private const string Reason = "dependencies not available";

    /// <summary>
    /// Handlers are not kept, since User stays null and there is no change to tell.
    /// </summary>
    public event Action? UserChanged
    {
        add { }
        remove { }
    }

    public string Lacks => Reason;

    public ISignedInUser? User => null;

    public bool RegistersForMessages { get; set; }

    /// <summary>
    /// The failure travels in the task, so it surfaces at the caller's await. It is no
    /// OperationCanceledException, so Authentication counts it as failed and not as given up.
    /// </summary>
    public Task<string> AskPlayer(AuthenticateType type) => Task.FromException<string>(new NotSupportedException(Reason));

    public void Forget(AuthenticateType type) { }

    public Task SignIn(AuthenticateType type, string token) => Task.FromException(new NotSupportedException(Reason));

    public void SignOut() { }

    public Task RegisterForMessages() => Task.FromException(new NotSupportedException(Reason));

    public Task UnregisterFromMessages() => Task.FromException(new NotSupportedException(Reason));
}
