/*
 * Sets itself up once opening is complete: it reads the login texts, shows the version, connects
 * the loading widget to the download and table steps, offers films and game, and fades the music
 * out. The steps report through static events and know nothing of this page. When the page is
 * disabled, it takes the handlers off again, releases the film's texture and disposes of the mini
 * game.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Shows how far the download is, and entertains the player until it is done.</summary>
public sealed partial class UIDownloadPage : UIScene, IStartupScene
{
    private const int TextsUnreadable = 1004;

    [Authored] private TextGraphic txtVersion = null!;
    [Authored] private AssetBundleLoadingWidget AssetBundleLoadingWidget = null!;

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        // Labels, score and messages come from this table, so without it nothing else is set up.
        // The program quits once the message is confirmed, or at once if no popup opens.
        if (!Global.DataManager.ReadLoginMessageTable())
        {
            SystemMessage.Show(TextExtension.GetMessageText(TextsUnreadable), Host.Current.Quit);
            return;
        }
        txtVersion.Text = Global.DataManager.GetAppVersion();
        AddTaskEventListener();
        SetContentsGroup();
        BgmSound.FadeOutBGM();
    }

    public void AddTaskEventListener()
    {
        // Entering the page again would otherwise add each handler a second time, and the widget
        // would get every report twice.
        RemoveTaskEventListener();
        if (AssetBundleLoadingWidget.Live() is not { } widget) return;
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadStart += widget.OnStartDownloadAssetBundle;
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadProgress += widget.OnProgressDownloadAssetBundle;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleStart += widget.LoadAssetBundleStart;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleProgress += widget.SetLoadAssetBundleProgress;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleError += widget.ShowPatchError;
        // Reading the tables uses the same two handlers as loading the bundles, so both phases
        // appear in one display.
        LoginTask_ReadTables.OnReadTablesStart += widget.LoadAssetBundleStart;
        LoginTask_ReadTables.OnReadTablesProgress += widget.SetLoadAssetBundleProgress;
    }

    public void RemoveTaskEventListener()
    {
        if (AssetBundleLoadingWidget.Live() is not { } widget) return;
        // Must mirror the list in AddTaskEventListener: a static event holds on to its handlers
        // and would go on calling a widget whose page is closed.
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadStart -= widget.OnStartDownloadAssetBundle;
        LoginTask_DownloadAssetBundle.OnAssetBundleDownloadProgress -= widget.OnProgressDownloadAssetBundle;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleStart -= widget.LoadAssetBundleStart;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleProgress -= widget.SetLoadAssetBundleProgress;
        LoginTask_DownloadAssetBundle.OnLoadAssetBundleError -= widget.ShowPatchError;
        LoginTask_ReadTables.OnReadTablesStart -= widget.LoadAssetBundleStart;
        LoginTask_ReadTables.OnReadTablesProgress -= widget.SetLoadAssetBundleProgress;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
    }

    protected override void OnDisabled()
    {
        RemoveTaskEventListener();
        ReleaseTexture();
        MiniGame.MiniGameManager.Dispose();
    }
}
