/*
 * Connects to the platform at the start, signs accounts in to the service and fetches the user's
 * token. A sign-in sets _state to Begin; its success alone does not finish it. The platform's
 * UserChanged leads to _AuthStateChanged and on to TakeToken, which stores _token and only then
 * sets _state to Successed. Initialize must have set _auth first, or a sign-in fails at once.
 */
using System.Collections;

namespace Game;

// The session with the service that vouches for accounts.
public sealed partial class FirebaseManager
{
    public void SignInWithGoogleID(string idToken) => SignInWithCredential(AuthenticateType.GoogleId, idToken).LeaveRunning();

    public void SignInWithFacebook(string accessToken) => SignInWithCredential(AuthenticateType.Facebook, accessToken).LeaveRunning();

    public void SignInWithAppleID(string idToken, string rawNonce) => SignInWithCredential(AuthenticateType.AppleId, idToken).LeaveRunning();

    /// <summary>The service asks the player itself.</summary>
    public void SignInWithAppleID() => SignInThroughService(AuthenticateType.AppleId).LeaveRunning();

    private IEnumerator Initialize()
    {
        // Waiting a frame lets Platform be replaced after OnAppStart; later replacements would not
        // reach _auth.
        yield return null;
        if (Platform.Lacks is { } lack)
        {
            Log.Info($"Signing in with outside accounts is off: {lack}.");
            yield break;
        }
        _auth = Platform;
        _auth.UserChanged += _AuthStateChanged;
        // Called once by hand, because a user who was signed in before the subscription raises no
        // event.
        _AuthStateChanged();
    }

    private async Task SignInWithCredential(AuthenticateType type, string credential)
    {
        if (!Begin()) return;
        try
        {
            // Success leaves _state at Begin, since the token is still to come.
            await _auth!.SignIn(type, credential);
        }
        catch (Exception exception)
        {
            Log.Info($"AuthManager : SignInWithCredentialAsync Exception {exception.Message}");
            _state = AuthenticateState.Failed;
        }
    }

    private async Task SignInThroughService(AuthenticateType type)
    {
        // Kept in a local, because SignOut or CreateExternalProvider can change _authenticate
        // during the await, and the answer belongs to the provider that asked.
        var provider = _authenticate;
        if (!Begin())
        {
            // The provider has set its own state to Begin; without this answer
            // isAuthenticateFinished would stay false.
            provider?.OnSingInFailCallback(false, Platform.Lacks ?? "");
            return;
        }
        try
        {
            await _auth!.SignIn(type, "");
            provider?.OnSingInSuccessCallback();
        }
        catch (Exception exception)
        {
            var isCanceled = exception is OperationCanceledException;
            provider?.OnSingInFailCallback(isCanceled, isCanceled ? "" : exception.Message);
            // Set for a cancelled attempt too. The provider then says Canceled while _state says
            // Failed, so isAuthenticateFinished and IsSignInCanceled are both true.
            _state = AuthenticateState.Failed;
        }
    }

    /// <summary>Whoever asked for the sign-in takes the indicator away when it is over.</summary>
    private bool Begin()
    {
        _state = _auth is null ? AuthenticateState.Failed : AuthenticateState.Begin;
        if (_auth is null) return false;
        Global.UIManager.OnNetworkCommunicationProgress(true, true);
        return true;
    }

    private void _AuthStateChanged()
    {
        // A repeated event for the same user object fetches no second token.
        if (ReferenceEquals(_auth!.User, _user)) return;
        _user = _auth.User;
        Log.Info(_user is null ? "Signed out" : "AuthStateChanged Signed in");
        if (_user is not null) TakeToken(_user).LeaveRunning();
    }

    private async Task TakeToken(ISignedInUser user)
    {
        try
        {
            _token = await user.GetToken();
        }
        catch (Exception exception)
        {
            Log.Info(exception is OperationCanceledException ? "TokenAsync was canceled." : $"TokenAsync encountered an error: {exception.Message}");
            _state = AuthenticateState.Failed;
            return;
        }
        if (string.IsNullOrEmpty(_token))
        {
            Log.Info("Token is IsNullOrEmpty");
            _state = AuthenticateState.Failed;
            return;
        }
        _state = AuthenticateState.Successed;
        // Ends the account's own session now that the service's token is held. This acts only on a
        // provider in Successed and returns it to None, so its next SignIn begins anew instead of
        // returning false.
        _authenticate?.SignOut();
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.LOGIN_SUCCESS_TOKEN);
    }
}
