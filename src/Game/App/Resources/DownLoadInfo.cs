using UIExtension;

namespace Game;

/// <summary>A bundle on its way, asked for anew when it fails or stands still.</summary>
internal sealed class DownLoadInfo(AssetbundleInfo bundle, float timeOut)
{
    private BundleRequest _webRequest = bundle.Request();
    private float _progress;
    private float _progressStoppedTime = Clock.RealTime;
    private int _retryCount;
    private bool _stoodStill;

    public AssetbundleInfo Bundle { get; } = bundle;

    /// <summary>Which bundle cannot be had, and why; empty as long as there is hope.</summary>
    public string Failure { get; private set; } = "";

    /// <summary>In bytes.</summary>
    public ulong Arrived => (ulong)(Bundle._fileSize * (double)_progress);

    /// <summary>Looks how far the request is; at its end the bundle is in its place.</summary>
    public void Advance()
    {
        if (_webRequest.Bundle is { } bundle)
        {
            Bundle._assetBundle = bundle;
            Bundle._needDownload = false;
        }
        else if (_webRequest.Done)
        {
            AskAnew(_stoodStill ? TextExtension.TimeoutText() : _webRequest.Error);
        }
        else if (_webRequest.Progress != _progress)
        {
            _progress = _webRequest.Progress;
            _progressStoppedTime = Clock.RealTime;
        }
        else if (Clock.RealTime - _progressStoppedTime > timeOut)
        {
            // Asked for anew only when the request has ended, which keeps what came by now.
            _stoodStill = true;
            Abort();
        }
    }

    public void Abort() => _webRequest.Dispose();

    private void AskAnew(string reason)
    {
        Abort();
        // Another try makes no room on the disk.
        if (_webRequest.DiskIsFull || ++_retryCount > AssetBundleManager.DownloadRetryCount)
        {
            Failure = $"{Bundle.Name}: {reason}";
            return;
        }
        _webRequest = Bundle.Request();
        _stoodStill = false;
        _progress = 0;
        _progressStoppedTime = Clock.RealTime;
    }
}
