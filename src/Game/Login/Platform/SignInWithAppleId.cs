/*
 * Leaves the whole sign-in to FirebaseManager.SignInWithAppleID, without AskPlayer or an account
 * token. The manager reports back through the two callbacks, which settle the state.
 */
namespace Game;

/// <summary>The service itself shows the dialog for these accounts.</summary>
public sealed class SignInWithAppleId : Authentication
{
    public override AuthenticateType Type => AuthenticateType.AppleId;

    public override void OnSingInSuccessCallback() => OnAuthenticateDispatch(true, "Apple Login Success");

    public override void OnSingInFailCallback(bool canceled, string error)
    {
        // Giving up changes only the state; onAuthenticateCallBack is not invoked, just as in
        // AskPlayer.
        if (canceled) state = AuthenticateState.Canceled;
        else OnAuthenticateDispatch(false, error);
    }

    public override string ToStringInfo() => $"  ----------------  SignIn With AppleId \n{state}\n";

    protected override void Begin() => Global.FirebaseManager.SignInWithAppleID();
}
