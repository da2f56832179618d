using System.Collections;

namespace Game;

public sealed partial class AssetBundleManager
{
    /// <summary>How often a bundle is asked for anew after its first try.</summary>
    public const int DownloadRetryCount = 5;

    private const int MostRequests = 8;

    /// <summary>Seconds that a request may stand still before the bundle is asked for anew.</summary>
    public float DownloadTimeOut = 15;

    /// <summary>
    /// A routine that brings bundles from the disk, or from the web where the disk lacks them or holds a damaged one. It ends with the
    /// first bundle that cannot be had.
    /// </summary>
    /// <param name="onArriving">Hears each frame how many bytes of unfinished bundles are here.</param>
    private IEnumerator Fetch(IEnumerable<AssetbundleInfo> bundles, Action<AssetbundleInfo> onFinished, Action<string> onFailed, Action<ulong>? onArriving = null)
    {
        var waiting = new Queue<AssetbundleInfo>(bundles);
        var running = new List<DownLoadInfo>(MostRequests);
        while (waiting.Count + running.Count > 0)
        {
            while (running.Count < MostRequests && waiting.TryDequeue(out var next)) running.Add(new DownLoadInfo(next, DownloadTimeOut));
            yield return null;
            for (var i = running.Count - 1; i >= 0; i--)
            {
                var download = running[i];
                download.Advance();
                if (download.Failure.Length > 0)
                {
                    foreach (var other in running) other.Abort();
                    onFailed(download.Failure);
                    yield break;
                }
                if (download.Bundle._assetBundle is null) continue;
                running.RemoveAt(i);
                onFinished(download.Bundle);
            }
            if (onArriving is null) continue;
            var arrived = 0UL;
            foreach (var download in running) arrived += download.Arrived;
            onArriving(arrived);
        }
    }
}
