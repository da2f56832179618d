/*
 * Branches on the size that the bundle manager reports. If something is missing, the step succeeds
 * once the player confirms the message, and the login goes on with the next step of the list. If
 * nothing is missing, the bundles are opened here, and OnLoaded sets the outcome.
 */
using System.Collections;
using System.Globalization;
using UIExtension;

namespace Game;

/// <summary>Tells the player how much has to be downloaded; when everything is there, opens it and goes on with the tables.</summary>
public sealed class LoginTask_CheckDownloadSize : LoginTask
{
    private const ulong Kilobyte = 1024;
    private const int ContentUnreadable = 1004;

    public static event Action? OnLoadAssetBundleStart;

    /// <summary>From 0 to 1.</summary>
    public static event Action<float>? OnLoadAssetBundleProgress;

    public override LoginSequence sequence => LoginSequence.CheckDownloadSize;

    public override void Run()
    {
        base.Run();
        Global.StartRoutine(Check());
    }

    /// <summary>Whole megabytes, or whole kilobytes below them.</summary>
    public static string SizeText(ulong bytes)
    {
        // Both divisions drop the remainder, so the decimal shown is always 0: 1,572,864 bytes are
        // 1536 kilobytes and give 1.0 MB.
        var kilobytes = bytes / Kilobyte;
        return kilobytes > Kilobyte
            ? string.Create(CultureInfo.InvariantCulture, $"{kilobytes / Kilobyte:0.0} MB")
            : string.Create(CultureInfo.InvariantCulture, $"{kilobytes:0.0} KB");
    }

    private IEnumerator Check()
    {
        var size = Global.AssetBundleManager.GetDownloadFileSize();
        if (size > 0)
        {
            var text = TextExtension.GetMessageText(1009, SizeText(size));
            SystemMessage.Show(text, () => status = LoginTaskStatus.Succeeded);
            yield break;
        }
        OnLoadAssetBundleStart?.Invoke();
        yield return Global.AssetBundleManager.LoadResourceAssetbundle(OnLoaded, OnLoadAssetBundleProgress);
    }

    private void OnLoaded(bool success, string message)
    {
        if (success)
        {
            // Names the step to go on with; left at None, the login would take the next one of the
            // list.
            nextSequence = LoginSequence.ReadTables;
            status = LoginTaskStatus.Succeeded;
            return;
        }
        Log.Error($"The content cannot be opened: {message}");
        // Failed keeps the login here while the message stands; its callback quits the program.
        status = LoginTaskStatus.Failed;
        SystemMessage.Show(TextExtension.GetMessageText(ContentUnreadable), Host.Current.Quit);
    }
}
