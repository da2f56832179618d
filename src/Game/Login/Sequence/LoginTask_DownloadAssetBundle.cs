/*
 * Changes to the download scene first and starts its work when a scene is activated. The routine
 * then reads the count and size of the missing files, downloads until a try succeeds, and opens
 * the bundles in Load. Static events carry the progress to whoever shows it. The status stays
 * Running until the work ends: Succeeded when nothing is missing or all is opened, Failed when the
 * new content cannot be opened.
 */
using System.Collections;
using UIExtension;

namespace Game;

/// <summary>Downloads what the disk lacks, as often as the player wants to try, and opens it. The download page shows how far that is.</summary>
public sealed class LoginTask_DownloadAssetBundle : LoginTask
{
    /// <summary>
    /// Like downloadFileCount, 0 until ReadDownloadInfo has run; Run resets both, because the same
    /// step can be run again.
    /// </summary>
    private ulong downloadFileSize;
    private int downloadFileCount;
    private bool changeSceneComplete;

    public static event Action? OnAssetBundleDownloadStart;

    /// <summary>Raised each frame while something is downloaded.</summary>
    public static event Action<AssetbundleDownloadProgress>? OnAssetBundleDownloadProgress;

    public static event Action? OnLoadAssetBundleStart;

    /// <summary>From 0 to 1.</summary>
    public static event Action<float>? OnLoadAssetBundleProgress;

    public static event Action? OnLoadAssetBundleError;

    public override LoginSequence sequence => LoginSequence.DownloadAssetBundle;

    public override void Run()
    {
        base.Run();
        (downloadFileSize, downloadFileCount, changeSceneComplete) = (0, 0, false);
        // Removing first keeps a repeated Run from subscribing twice, which would start two
        // downloads; removing a handler that is not there does nothing.
        Scenes.Activated -= OnChangeSceneComplete;
        Scenes.Activated += OnChangeSceneComplete;
        // Asked for after subscribing, so that the activation cannot be missed.
        Main.Instance.OnChangeScene(EUIScene.Download);
    }

    private void OnChangeSceneComplete((Scene Scene, SceneMode Mode) loaded)
    {
        // One activation is enough; later scene changes must not start the download again.
        Scenes.Activated -= OnChangeSceneComplete;
        // The routine waits for the flag set below, so its work begins only after this handler has
        // got that far.
        Global.StartRoutine(StartDownloadAssetBundle());
        changeSceneComplete = true;
    }

    private IEnumerator StartDownloadAssetBundle()
    {
        while (!changeSceneComplete) yield return null;
        if (Global.AssetBundleManager.UseAssetBundle)
        {
            yield return CalculateDownloadInfo();
            if (downloadFileSize > 0)
            {
                yield return DownloadAssetBundle();
                // The status is left to Load, which the download ends with.
                yield break;
            }
        }
        status = LoginTaskStatus.Succeeded;
    }

    private IEnumerator CalculateDownloadInfo()
    {
        ReadDownloadInfo();
        // A count or size of 0 may only mean that the bundle list was not read yet, so it is
        // fetched. After one successful fetch the values stand, even if they are still 0, and the
        // step then succeeds without a download.
        while (downloadFileCount == 0 || downloadFileSize == 0)
        {
            var isRead = false;
            yield return Global.AppVerifying.DownloadAssetbundleInfo(success => isRead = success);
            if (isRead)
            {
                ReadDownloadInfo();
                yield break;
            }
            yield return Tell(1006);
        }
    }

    private void ReadDownloadInfo()
    {
        downloadFileCount = Global.AssetBundleManager.GetDownloadFileCount();
        downloadFileSize = Global.AssetBundleManager.GetDownloadFileSize();
    }

    private IEnumerator DownloadAssetBundle()
    {
        OnAssetBundleDownloadStart?.Invoke();
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.RESOURCES_START_TOKEN);
        while (true)
        {
            // Each try gets its own progress and flag, so nothing of a broken try is carried into
            // the next.
            var (progress, isOver) = (new AssetbundleDownloadProgress(), false);
            Global.StartRoutine(Global.AssetBundleManager.DownloadAssetbundle(progress, () => isOver = true));
            while (!isOver)
            {
                OnAssetBundleDownloadProgress?.Invoke(progress);
                yield return null;
            }
            // Being over does not mean success: a failed try also ends the inner loop, and then
            // goes through AwaitNextTry.
            if (progress._success) break;
            yield return AwaitNextTry(progress._message);
        }
        // Sent once, after the try that succeeded, however many came before.
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.RESOURCES_END_TOKEN);
        yield return Load();
    }

    /// <summary>Tells what cannot be had, and lets the player try again. By then the service may have other bundles.</summary>
    private static IEnumerator AwaitNextTry(string failure)
    {
        Log.Warning($"The update broke off: {failure}");
        yield return SystemMessage.Tell($"{TextExtension.GetMessageText(1005)}\n\n{failure}");
        yield return Wait.RealSeconds(1);
        for (var isRead = false; !isRead;)
        {
            yield return Global.AssetBundleManager.DownloadAssetbundleInfo((success, _) => isRead = success);
            if (!isRead) yield return Tell(1006);
        }
    }

    private IEnumerator Load()
    {
        OnLoadAssetBundleStart?.Invoke();
        var failure = "";
        // Keeps the outcome as text, which stays empty when the bundles were opened.
        yield return Global.AssetBundleManager.LoadResourceAssetbundle((success, message) => failure = success ? "" : message, OnLoadAssetBundleProgress);
        if (failure.Length > 0)
        {
            Log.Error($"The new content cannot be opened: {failure}");
            // Ends the step without another try; the event lets listeners show the error.
            status = LoginTaskStatus.Failed;
            OnLoadAssetBundleError?.Invoke();
            yield break;
        }
        yield return Wait.RealSeconds(1);
        yield return Tell(2000);
        status = LoginTaskStatus.Succeeded;
    }

    private static IEnumerator Tell(int message) => SystemMessage.Tell(TextExtension.GetMessageText(message));
}
