using UIExtension;

namespace Game;

/// <summary>Learns which bundles this version has. Programs that play from loose files go on with the tables.</summary>
public sealed class LoginTask_CheckAssetBundleInfo : LoginTask
{
    public override LoginSequence sequence => LoginSequence.CheckAssetBundleInfo;

    public override void Run()
    {
        base.Run();
        if (Global.GameManager.Setting.UseAssetBundleForEditor || Host.GameRuns)
        {
            Global.StartRoutine(Global.AppVerifying.DownloadAssetbundleInfo(OnResult));
            return;
        }
        status = LoginTaskStatus.Succeeded;
        nextSequence = LoginSequence.ReadTables;
    }

    private void OnResult(bool success)
    {
        if (success) status = LoginTaskStatus.Succeeded;
        else SystemMessage.Show(TextExtension.GetMessageText(1006), () => status = LoginTaskStatus.Retry);
    }
}
