/*
 * Drives the loading widget by hand: it is told that a download has started, then given one fixed
 * progress report.
 */
using Game;

namespace Gallery.Title;

/// <summary>Stands in for a download that is half done.</summary>
internal static class Downloads
{
    public static void Show(UIDownloadPage page)
    {
        // Inactive children are searched too, since the widget may still be hidden.
        var widget = page.Owner.GetComponentInChildren<AssetBundleLoadingWidget>(includeInactive: true)!;
        widget.OnStartDownloadAssetBundle();
        // The shifts turn mebibytes into bytes: 58 << 20 is 60,817,408, about 41 percent of the
        // total.
        widget.OnProgressDownloadAssetBundle(new AssetbundleDownloadProgress
        {
            _fileIndex = 14,
            _fileCount = 36,
            _downloadedSize = 58 << 20,
            _totalSize = 141 << 20,
        });
    }
}
