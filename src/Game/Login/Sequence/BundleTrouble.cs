using System.Collections;
using UIExtension;

namespace Game;

/// <summary>Tells the player which bundle cannot be had and why, and lets him try again.</summary>
internal static class BundleTrouble
{
    private const int TryAgain = 1005, NoService = 1006;

    /// <summary>A routine that ends when it is time for the next try. By then the service may have other bundles.</summary>
    public static IEnumerator Tell(string failure)
    {
        Log.Warning($"The update broke off: {failure}");
        yield return SystemMessage.Tell($"{TextExtension.GetMessageText(TryAgain)}\n\n{failure}");
        yield return Wait.RealSeconds(1);
        for (var isRead = false; !isRead;)
        {
            yield return Global.AssetBundleManager.DownloadAssetbundleInfo((success, _) => isRead = success);
            if (!isRead) yield return SystemMessage.Tell(TextExtension.GetMessageText(NoService));
        }
    }
}
