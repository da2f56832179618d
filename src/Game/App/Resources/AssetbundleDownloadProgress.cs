using UIExtension;

namespace Game;

/// <summary>What the player may know of a download; its routine writes it, a screen reads it.</summary>
public sealed class AssetbundleDownloadProgress
{
    /// <summary>The download has ended, well or not.</summary>
    public bool _complete;
    public bool _success;

    /// <summary>After a failure: which bundle could not be had, and why.</summary>
    public string _message = "";
    public int _fileCount;

    /// <summary>The number of the file in progress, from 1 on.</summary>
    public int _fileIndex;

    /// <summary>In bytes.</summary>
    public ulong _totalSize;

    /// <summary>The bytes of finished files.</summary>
    public ulong _downloadedSize;

    /// <summary>The bytes that have come of files under way.</summary>
    public ulong _arrivedSize;

    /// <summary>0 to 1.</summary>
    public float Share => _totalSize == 0 ? 0 : (float)((double)(_downloadedSize + _arrivedSize) / _totalSize);

    internal void Begin(int files, ulong bytes)
    {
        _fileCount = files;
        _totalSize = bytes;
        _fileIndex = 1;
    }

    internal void Count(AssetbundleInfo finished)
    {
        _fileIndex = Math.Min(_fileIndex + 1, _fileCount);
        _downloadedSize += finished._fileSize;
        _success = true;
        _message = TextExtension.SuccessText();
    }

    internal void End(bool success, string message)
    {
        _complete = true;
        _success = success;
        _message = message;
    }
}
