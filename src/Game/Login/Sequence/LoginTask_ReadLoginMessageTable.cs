namespace Game;

/// <summary>Reads the texts that the login needs before the tables, and goes on to the version check.</summary>
public sealed class LoginTask_ReadLoginMessageTable : LoginTask
{
    public override LoginSequence sequence => LoginSequence.ReadLoginMessageTable;

    public override void Run()
    {
        base.Run();
        if (Global.DataManager.ReadLoginMessageTable())
        {
            status = LoginTaskStatus.Succeeded;
            Global.UIManager.OpenUIScene("UIAppVerifyingScene", false, null);
        }
        else
        {
            status = LoginTaskStatus.Failed;
            SystemMessage.Show("Failed LoginTask ReadLoginMessageTable", Host.Current.Quit);
        }
    }
}
