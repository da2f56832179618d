/*
 * Asks for the login scene and counts as done at once, without waiting for the change.
 */
namespace Game;

/// <summary>Changes to the login's scene.</summary>
public sealed class LoginTask_LoginScene : LoginTask
{
    public override LoginSequence sequence => LoginSequence.LoginScene;

    public override void Run()
    {
        base.Run();
        Main.Instance.OnChangeScene(EUIScene.Login);
        status = LoginTaskStatus.Succeeded;
    }
}
