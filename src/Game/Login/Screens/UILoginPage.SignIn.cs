/*
 * Signs the player in by a typed id or through an external provider, and sorts the answers of the
 * service. Either way needs a Success from _CheckAccountResult, or a leaving that was called off,
 * before _loginAuth and _loginAccountId are set and ShowServerStep follows. Refusals open a
 * message whose callback signs out and shows the sign-in again. The button handlers do not await
 * their tasks, so the outcome reaches the page through those fields and callbacks.
 */
using OutGame;

namespace Game;

public sealed partial class UILoginPage
{
    private const int NoId = 100111;
    private const int AccountLeaves = 1200020, AccountStays = 1200030, AccountLocked = 1201000, DidNotWork = 1204000;

    public void OnLoginInputID()
    {
        // The service would refuse blanks, and who is refused has to start the program again.
        var text = id_Input.Live()?.Text.Trim() ?? "";
        if (text.Length == 0)
        {
            Global.UIManager.OpenMsgPopup(NoId);
            return;
        }
        // Hidden while the service is asked; ShowUserIdInput shows it again when the sign-in
        // returns after a refusal.
        _editorLoginButton.Show(false);
        TryLoginAsyncUserId(text).LeaveRunning();
    }

    public void OnSignInWithGoogleId() => TryLoginAsync(AuthenticateType.GoogleId).LeaveRunning();

    public void OnSignInWithAppleId() => TryLoginAsync(AuthenticateType.AppleId).LeaveRunning();

    public void OnSignInWithFacebook() => TryLoginAsync(AuthenticateType.Facebook).LeaveRunning();

    public void _AccountChange() => Global.UIManager.OpenMsgPopup(ChangeAccount, null, () =>
    {
        Login.Logout();
        SignOutAndShowLogin();
    });

    private async Task TryLoginAsyncUserId(string userId)
    {
        // Saved before the answer comes, so ShowUserIdInput offers even a refused id the next
        // time.
        Login.SaveDevelopId(userId);
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        var (result, auth, _) = await Login.GetLogInAuthWithUserId(userId);
        // Ends the indicator before a message or the server step opens. The using disposes it once
        // more on leaving, and covers an await that throws.
        indicator.Dispose();
        // The page may have been destroyed during the await.
        if (this == null || !_CheckAccountResult(result, null)) return;
        (_loginAuth, _loginAccountId) = (auth, userId);
        ShowServerStep();
    }

    private async Task TryLoginAsync(AuthenticateType type)
    {
        var isAllowed = false;
        var (result, auth) = await Login.GetLogInAuthWithExternalProvider(type);
        switch (result)
        {
            case eLoginResult.Success: isAllowed = _CheckAccountResult(await Login.GetAccountCheckResultAsync(), auth); break;
            case eLoginResult.AlreadyAuthenticateFinished or eLoginResult.OtherAuthenticateInProgress: break;
            case eLoginResult.SignInCanceled: Session.SignOut(true); break;
            default: Global.UIManager.OpenMsgPopup(SignInFailed, SignOutAndShowLogin); break;
        }
        Global.UIManager.OnNetworkCommunicationProgress(false, true);
        if (isAllowed) _ShowServerInfo(auth);
    }

    /// <summary>True when the account may play; else the player is told, and may change his mind about leaving.</summary>
    private bool _CheckAccountResult(eAccountResult result, AuthBase? auth)
    {
        switch (result)
        {
            case eAccountResult.Success: return true;
            case eAccountResult.SignOut or eAccountResult.SignOutAndBlock:
                Global.UIManager.OpenMsgPopup(AccountLeaves, SignOutAndShowLogin, () =>
                {
                    // A leaving can be called off only while the session lasts; without one the
                    // sign-in is shown again.
                    if (Session.IsAuthenticated()) _AccountSignOutCancel(result == eAccountResult.SignOutAndBlock, auth).LeaveRunning();
                    else TryShowLoginView();
                });
                return false;
            default:
                Global.UIManager.OpenMsgPopup(result == eAccountResult.Block ? AccountLocked : SignInFailed, SignOutAndShowLogin);
                return false;
        }
    }

    private async Task _AccountSignOutCancel(bool block, AuthBase? auth)
    {
        switch (await Login.AccountSignOutCancelAsync())
        {
            // Must stand before the plain Success: the leaving is called off but the account stays
            // locked, so the second message leads back to the sign-in and not to the servers.
            case eAuthResult.Success when block:
                Global.UIManager.OpenMsgPopup(AccountStays, () => Global.UIManager.OpenMsgPopup(AccountLocked, SignOutAndShowLogin));
                break;
            case eAuthResult.Success: Global.UIManager.OpenMsgPopup(AccountStays, () => _ShowServerInfo(auth)); break;
            case eAuthResult.Fail_AuthTime: Global.UIManager.OpenMsgPopup(SignInTooLate, SignOutAndShowLogin); break;
            default: Global.UIManager.OpenMsgPopup(DidNotWork, SignOutAndShowLogin); break;
        }
    }

    /// <summary>
    /// Takes the account id from the session, while TryLoginAsyncUserId keeps the typed one.
    /// </summary>
    private void _ShowServerInfo(AuthBase? auth)
    {
        (_loginAuth, _loginAccountId) = (auth, Session.GetAccountUID());
        ShowServerStep();
    }
}
