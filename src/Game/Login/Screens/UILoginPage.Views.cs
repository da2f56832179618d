/*
 * Binds the page's controls and decides which panels show. HidePanels clears the page first; then
 * ShowUserIdInput or ShowSocailPlatformLoginView opens what the setting asks for, and the second
 * may open the id panel as well. When a session still lasts, the second opens no panel and starts
 * the sign-in at once.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Game;

public sealed partial class UILoginPage
{
    private static readonly Vector2 s_besideIdPanel = new(0, 50);

    [Authored] private SceneObject _editorPanel = null!;
    [Authored] private Button _editorLoginButton = null!;
    [Authored] private SceneObject _socialPlatformPanel = null!;
    [Authored] private SceneObject _socialPlatformBG = null!;
    [Authored] private Button _googleLoginButton = null!;
    [Authored] private Button _appleLoginButton = null!;
    [Authored] private Button _facebookLoginButton = null!;

    /// <summary>Says that this machine knows none of the accounts.</summary>
    [Authored] private SceneObject _noAccounts = null!;

    private void BindButtons()
    {
        _editorLoginButton.OnClick.Set(OnLoginInputID);
        _googleLoginButton.OnClick.Set(OnSignInWithGoogleId);
        _appleLoginButton.OnClick.Set(OnSignInWithAppleId);
        _facebookLoginButton.OnClick.Set(OnSignInWithFacebook);
        if (id_Input == null) return;
        id_Input.OnValueChanged.Add(LowerCase);
        id_Input.OnSubmit.Add(_ => OnLoginInputID());
    }

    private void LowerCase(string text)
    {
        var lower = text.ToLowerInvariant();
        // Setting the text may raise the change again; the comparison ends that, as AbC becomes
        // abc, which equals its own lower case.
        if (text != lower) id_Input!.Text = lower;
    }

    private void HidePanels()
    {
        _editorPanel.Show(false);
        _serverPanel.Show(false);
        _socialPlatformPanel.Show(false);
        _editorLoginButton.Show(false);
    }

    private void ShowUserIdInput()
    {
        _editorPanel.Show(true);
        _editorLoginButton.Show(true);
        id = Login.LoadDevelopId();
        id_Input.Text = id;
    }

    private void ShowSocailPlatformLoginView()
    {
        if (Session.IsAuthenticated())
        {
            // The session that is there is enough, so no provider has to be chosen.
            TryLoginAsync(AuthenticateType.None).LeaveRunning();
            return;
        }
        var canUseAccounts = Session.Platform.Lacks is null;
        // With a login_url the id panel opens too, and the social panel moves to make room for it.
        if (!string.IsNullOrEmpty(Global.AppVerifying._client_info?.login_url))
        {
            ShowUserIdInput();
            _socialPlatformBG.Show(false);
            if (_socialPlatformPanel && _socialPlatformPanel.Transform is Rect panel) panel.AnchoredPosition = s_besideIdPanel;
            // The id is the way in here; buttons that cannot work would only be in the way.
            if (!canUseAccounts) return;
        }
        // Without usable accounts this is reached only when there is no login_url; the panel then
        // shows the notice and no buttons.
        _socialPlatformPanel.Show(true);
        _noAccounts.Show(!canUseAccounts);
        foreach (var button in (Button?[])[_googleLoginButton, _appleLoginButton, _facebookLoginButton]) button.Show(canUseAccounts);
    }
}
