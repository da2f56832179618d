namespace Engine;

/// <summary>Brings a bundle from the cache, or from the web when the cache lacks it. Disposing it aborts it.</summary>
public sealed class BundleRequest : AsyncOperation, IDisposable
{
    private WebRequest? _download;
    private bool _aborted;

    internal BundleRequest(string url, UInt128 hash) => _ = Run(url, hash);

    public override float Progress => Done ? 1 : _download?.Progress ?? 0;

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
            bundle = await BundleCache.OpenAsync(url, hash) ?? await Download(url, hash);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or UriFormatException)
        {
            bundle = Fail(error.Message);
        }
        Complete(_aborted ? null : bundle);
    }

    private async Task<Bundle?> Download(string url, UInt128 hash)
    {
        if (_aborted) return Fail("The request was aborted.");
        _download = WebRequest.Get(url).Send();
        await _download;
        if (_download.Outcome != WebOutcome.Success) return Fail(_download.Error);
        var bytes = _download.Bytes;
        if (await Task.Run(() => Bundle.Open(bytes, hash)) is not { } bundle) return Fail("The bundle is damaged, or not the one that its manifest names.");
        DiskIsFull = !await Task.Run(() => BundleCache.Store(url, hash, bytes));
        return DiskIsFull ? Fail("The disk is full.") : bundle;
    }

    private Bundle? Fail(string error)
    {
        Error = error;
        return null;
    }
}
