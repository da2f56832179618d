/*
 * Controls when the sign-in appears and clears what an earlier visit left open. Entering the page
 * closes the connections, and TryShowLoginView hides the panels, awaits the version check and then
 * opens the view that authType names. Failures and refusals come back to TryShowLoginView, so each
 * new attempt checks the version again.
 */
using Engine.Text;
using Engine.UI;
using OutGame;

namespace Game;

/// <summary>
/// Signs the player in, with an account of another company or a developer's id, and leads to his characters on the server that he played
/// last or chooses now.
/// </summary>
public sealed partial class UILoginPage : UIScene
{
    private const int SignInFailed = 1100000, SignInTooLate = 1202000, ChangeAccount = 1203000;

    public InputField id_Input = null!;
    public RichText version_Input = null!;

    /// <summary>
    /// Set together with _loginAccountId, right before ShowServerStep.
    /// </summary>
    private AuthBase? _loginAuth;
    private string _loginAccountId = "";
    private string id = "";

    private static QXLoginManager Login => Global.LoginManager;

    private static FirebaseManager Session => Global.FirebaseManager;

    /// <summary>Shows the sign-in, once the service has said that this version may play.</summary>
    public void TryShowLoginView()
    {
        if (Global.applicationIsQuitting) return;
        HidePanels();
        ShowLoginViewAsync().LeaveRunning();
    }

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        CloseConnections();
        _editorPanel.Show(false);
        _socialPlatformPanel.Show(false);
        version_Input.Text = Global.DataManager.GetAppVersion();
        // While steps of the login are still open, the page shows its version text but no way to
        // sign in.
        if (Login.loginSequence.IsTasksCompleted) TryShowLoginView();
    }

    public override void OnExitPage(string nextpagepath) => base.OnExitPage("");

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        BeginAnew();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        HidePanels();
        // Comes before OnEnterPage, which may already lead to the sign-in.
        BindButtons();
        OnEnterPage(null);
    }

    private async Task ShowLoginViewAsync()
    {
        var failure = await Global.AppVerifying.CheckClientVersionAsync();
        // The page may be gone after the await; a refused version is left to
        // OnCallback_ClientInfo.
        if (this == null || !AppVerifying.ProcessException_ClientVersion(failure, OnCallback_ClientInfo)) return;
        switch (Login.Setting.authType)
        {
            case LoginAuthType.UserId: ShowUserIdInput(); break;
            case LoginAuthType.SocialPlatforms: ShowSocailPlatformLoginView(); break;
        }
    }

    private void OnCallback_ClientInfo(Exception failure)
    {
        // These two failures start the check anew; after others the panels stay hidden.
        if (failure is NetworkTimeoutException or OlderServiceException) TryShowLoginView();
    }

    private void BeginAnew()
    {
        CloseConnections();
        Login.Logout();
        TryShowLoginView();
    }

    private static void CloseConnections()
    {
        Global.ChatManager.FinalizePublicChannelSession();
        Global.NetworkDevice.CloseAllServer();
    }

    private void SignOutAndShowLogin()
    {
        // Must come first: with a session still there, ShowSocailPlatformLoginView would sign the
        // same account in again at once.
        Session.SignOut(true);
        TryShowLoginView();
    }
}
