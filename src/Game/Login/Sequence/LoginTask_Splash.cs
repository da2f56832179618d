/*
 * Opens UISplashPage and then waits: the step succeeds only when the page's closeCallback closes
 * the scene, and a page that cannot be opened leads to another run.
 */
namespace Game;

/// <summary>Shows the splash page until it is done.</summary>
public sealed class LoginTask_Splash : LoginTask
{
    public override LoginSequence sequence => LoginSequence.SplashScene;

    public override void Run()
    {
        base.Run();
        if (Global.UIManager.OpenUIScene<UISplashPage>(false, null) is { } page) page.closeCallback = OnSplashFinished;
        else status = LoginTaskStatus.Retry;
    }

    private void OnSplashFinished()
    {
        status = LoginTaskStatus.Succeeded;
        Global.UIManager.CloseScene(false, false);
    }
}
