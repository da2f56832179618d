/*
 * Each run asks whether UILoginPage is the current scene: if so, its login view opens and the step
 * succeeds; if not, Retry makes QXLoginSequence.Update run it again.
 */
namespace Game;

/// <summary>Waits for the login page and lets it show the sign-in.</summary>
public sealed class LoginTask_ShowAuthUI : LoginTask
{
    public override LoginSequence sequence => LoginSequence.ShowAuthUI;

    public override void Run()
    {
        base.Run();
        OnCaptchaFinished();
    }

    private void OnCaptchaFinished()
    {
        if (Global.UIManager.GetCurScene() is UILoginPage page)
        {
            page.TryShowLoginView();
            status = LoginTaskStatus.Succeeded;
        }
        else
        {
            status = LoginTaskStatus.Retry;
        }
    }
}
