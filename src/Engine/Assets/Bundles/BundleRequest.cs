namespace Engine;

/// <summary>
/// Brings a bundle from the cache, or from the web when the cache lacks it. What came before a connection broke off is not asked for again.
/// Disposing the request aborts it.
/// </summary>
public sealed class BundleRequest : AsyncOperation, IDisposable
{
    private const int Whole = 200, PartialContent = 206;

    private WebRequest? _download;
    private bool _aborted;

    internal BundleRequest(string url, UInt128 hash) => _ = Run(url, hash);

    public override float Progress => Done ? 1 : _download is { Outcome: not (WebOutcome.TransportError or WebOutcome.HttpError) } download ? download.Progress : 0;

    /// <summary>Why there is no bundle, else empty.</summary>
    public string Error { get; private set; } = "";

    /// <summary>True when the bundle came but the disk has no room for it, so that asking again is no use.</summary>
    public bool DiskIsFull { get; private set; }

    public Bundle? Bundle => (Bundle?)Result;

    public void Dispose()
    {
        _aborted = true;
        _download?.Dispose();
    }

    private async Task Run(string url, UInt128 hash)
    {
        Bundle? bundle;
        try
        {
            bundle = await BundleCache.OpenAsync(hash) ?? await Download(url, hash);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or UriFormatException)
        {
            bundle = Fail(error.Message);
        }
        Complete(_aborted ? null : bundle);
    }

    private async Task<Bundle?> Download(string url, UInt128 hash)
    {
        var begun = await Task.Run(() => BundleCache.ReadPart(hash));
        if (_aborted) return Fail("The request was aborted.");
        _download = WebRequest.Get(url);
        if (begun.Length > 0) _download.SetHeader("Range", $"bytes={begun.Length}-");
        await _download.Send();
        // Each wait for the main thread takes a frame, of which a hundred small bundles would need many.
        return await Task.Run(() => Take(_download, begun, hash));
    }

    private Bundle? Take(WebRequest download, byte[] begun, UInt128 hash)
    {
        // A server that knows no ranges sends everything anew.
        var bytes = download.Status == PartialContent ? [.. begun, .. download.Bytes] : download.Bytes;
        if (download.Outcome == WebOutcome.TransportError)
        {
            if (download.Status is Whole or PartialContent && download.Bytes.Length > 0) BundleCache.KeepPart(hash, bytes);
            return Fail(download.Error);
        }

        BundleCache.ForgetPart(hash);
        if (download.Outcome != WebOutcome.Success) return Fail(download.Error);
        if (Bundle.Open(bytes, hash) is not { } bundle) return Fail("The bundle is damaged, or not the one that its manifest names.");
        DiskIsFull = !BundleCache.Store(hash, bytes);
        return DiskIsFull ? Fail("The disk is full.") : bundle;
    }

    private Bundle? Fail(string error)
    {
        Error = error;
        return null;
    }
}
