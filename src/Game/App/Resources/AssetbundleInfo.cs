namespace Game;

/// <summary>A bundle that the server lists.</summary>
public sealed class AssetbundleInfo(string name)
{
    public string Name { get; } = name;

    /// <summary>True while this version is not on the disk.</summary>
    public bool _needDownload;

    public string _url = "";

    /// <summary>In bytes, 0 when the server does not say.</summary>
    public ulong _fileSize;

    /// <summary>The version, which names the bundle in the cache.</summary>
    public UInt128 _hashVal;

    /// <summary>None until the bundle is loaded.</summary>
    public Bundle? _assetBundle;

    public BundleRequest Request() => BundleCache.Request(_url, _hashVal);
}
