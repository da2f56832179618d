using System.Collections;
using UIExtension;

namespace Game;

public sealed partial class AssetBundleManager
{
    private const float SecondsBetweenTries = 0.5f;

    private (string Resources, string Tables) _lists = ("", "");

    /// <summary>A routine that reads the same lists anew.</summary>
    public IEnumerator DownloadAssetbundleInfo(Action<bool, string> onResult) => DownloadAssetbundleInfo(_lists.Resources, _lists.Tables, onResult, unloadAllAssetBundle: true);

    /// <summary>A routine that reads the lists of both sets and tells once whether it could, and why not.</summary>
    public IEnumerator DownloadAssetbundleInfo(string resourceUrl, string tableUrl, Action<bool, string> onResult, bool unloadAllAssetBundle)
    {
        _lists = (resourceUrl, tableUrl);
        if (unloadAllAssetBundle) yield return UnloadAll();
        while (!BundleCache.Ready) yield return null;

        var (success, message) = (false, "");
        foreach (var url in (string[])[resourceUrl, tableUrl])
        {
            yield return DownloadAssetbundleInfo(url, downloadFileSize: true, (isRead, reason) => (success, message) = (isRead, reason));
            if (!success) break;
        }
        onResult(success, message);
    }

    /// <summary>A routine that reads the list of one set.</summary>
    public IEnumerator DownloadAssetbundleInfo(string url, bool downloadFileSize, Action<bool, string> onResult)
    {
        var sizes = new Dictionary<string, ulong>();
        var failure = "";
        if (downloadFileSize)
        {
            var isRead = false;
            yield return Repeat($"{url}/bundlesizeinfo", request =>
            {
                // Without an answer there is nothing to say about the list.
                if (request.Outcome != WebOutcome.Success) return false;
                failure = ReadSizes(request.Text, sizes) is { Length: > 0 } fault ? $"{fault} [{url}]" : "";
                return isRead = failure.Length == 0;
            });
            if (!isRead)
            {
                onResult(false, failure);
                yield break;
            }
        }

        BundleManifest? manifest = null;
        yield return Repeat($"{url}/{url[(url.LastIndexOf('/') + 1)..]}", request =>
        {
            var bundle = request.Outcome == WebOutcome.Success ? Bundle.Open(request.Bytes) : null;
            manifest = bundle?.Load<BundleManifest>(BundleManifest.AssetName);
            bundle?.Unload(withAssets: true);
            return manifest is not null;
        });
        foreach (var (name, hash) in manifest?.Bundles ?? []) Remember(name, $"{url}/{name}", hash, sizes.GetValueOrDefault(name));
        onResult(manifest is not null, manifest is null ? TextExtension.GetMessageText(1004) : TextExtension.SuccessText());
    }

    /// <summary>Bytes that are not on the disk yet.</summary>
    public ulong GetDownloadFileSize()
    {
        var size = 0UL;
        foreach (var bundle in _asetbundleInfos.Values)
            if (bundle._needDownload) size += bundle._fileSize;
        return size;
    }

    public int GetDownloadFileCount() => _asetbundleInfos.Values.Count(bundle => bundle._needDownload);

    /// <summary>Asks until the answer is good or the time for repeating is over.</summary>
    private static IEnumerator Repeat(string address, Predicate<WebRequest> isGood)
    {
        var end = Clock.RealTime + Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds;
        while (Clock.RealTime < end)
        {
            // A server that takes the question and never answers must not hold the player for good.
            using var request = WebRequest.Get(address).Send(TimeSpan.FromSeconds(end - Clock.RealTime));
            yield return request;
            if (isGood(request)) yield break;
            yield return Wait.RealSeconds(SecondsBetweenTries);
        }
    }

    /// <summary>Reads a line for each bundle: its name, a tab, its size. Answers what is wrong, else nothing.</summary>
    private static string ReadSizes(string list, Dictionary<string, ulong> sizes)
    {
        if (list.Length == 0) return "Download Error SizeInfo Data is Null";
        if (list.Contains("404") && list.Contains("error", StringComparison.OrdinalIgnoreCase)) return "Download Error 404 : Page not found";
        foreach (var line in list.Split('\n'))
        {
            var fields = line.Split('\t');
            if (fields.Length < 2) continue;
            if (!ulong.TryParse(fields[1], out var size)) return "Download Error SizeInfo is unreadable";
            sizes[fields[0]] = size;
        }
        return "";
    }

    private void Remember(string name, string url, UInt128 hash, ulong size)
    {
        if (!_asetbundleInfos.TryGetValue(name, out var bundle)) _asetbundleInfos.Add(name, bundle = new AssetbundleInfo(name));
        bundle._url = url;
        bundle._hashVal = hash;
        bundle._fileSize = size;
        bundle._needDownload = !BundleCache.Has(hash);
        bundle._assetBundle = null;
    }
}
