using System.Collections;
using UIExtension;

namespace Game;

public sealed partial class AssetBundleManager
{
    private const double SecondsToKeepOldVersions = 3600;

    /// <summary>
    /// A routine that downloads what the disk lacks. After a failure the finished bundles stay, so that the next try goes on where this
    /// one ended.
    /// </summary>
    public IEnumerator DownloadAssetbundle(AssetbundleDownloadProgress downloadProgress, Action onComplete)
    {
        while (!BundleCache.Ready) yield return Wait.RealSeconds(1);

        downloadProgress.Begin(GetDownloadFileCount(), GetDownloadFileSize());
        var failure = "";
        yield return Fetch(
            [.. _asetbundleInfos.Values.Where(bundle => bundle._needDownload)],
            downloadProgress.Count,
            reason => failure = reason,
            bytes => downloadProgress._arrivedSize = bytes);
        if (failure.Length == 0)
        {
            foreach (var bundle in _asetbundleInfos.Values) BundleCache.MarkUsed(bundle._hashVal);
            BundleCache.DropUnused(SecondsToKeepOldVersions);
        }
        downloadProgress.End(failure.Length == 0, failure.Length == 0 ? TextExtension.CompleteText() : failure);
        onComplete();
    }
}
