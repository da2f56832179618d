namespace Engine;

/// <summary>Assets that are delivered together, each found by its file's name alone.</summary>
public sealed class Bundle
{
    /// <summary>The assets by their paths; none when they belong to the built-in store, which goes on using them.</summary>
    private readonly AssetStore? _own;
    private AssetStore? _byName;
    private bool _covers;

    private Bundle(AssetStore byName, AssetStore? own) => (_byName, _own) = (byName, own);

    /// <summary>Assets of the built-in store.</summary>
    internal Bundle(AssetStore shared) : this(shared, null) { }

    /// <summary>Opens a bundle from its bytes; null when they are cut or damaged.</summary>
    public static Bundle? Open(byte[] bytes) => BundleFile.Read(bytes) is { } files ? Of(files, static content => InMemory(content)) : null;

    /// <summary>Opens a bundle only if it is this version.</summary>
    internal static Bundle? Open(byte[] bytes, UInt128 hash) => Open(bytes) is { } bundle && BundleFile.HashOf(bytes) == hash ? bundle : null;

    /// <summary>The same for one on the disk, from where its assets are read when they are needed.</summary>
    internal static Bundle? Open(string file, UInt128 hash)
    {
        var bytes = File.ReadAllBytes(file);
        return BundleFile.Read(bytes) is { } files && BundleFile.HashOf(bytes) == hash ? Of(files, content => OnDisk(file, content.Offset, content.Count)) : null;
    }

    public T? Load<T>(string name) where T : class => _byName?.Load<T>(name);

    /// <summary>Completes in a later frame, with null when the asset is missing.</summary>
    public AsyncOperation<T> LoadAsync<T>(string name) where T : class => (_byName ?? AssetStore.Empty).LoadAsync<T>(name);

    /// <summary>
    /// Puts the assets in the place of the program's own until the bundle is unloaded: scenes, and all that assets name by its path, then come
    /// from here, too.
    /// </summary>
    public void Cover()
    {
        if (_own is null || _covers) return;
        Host.Current.Store.Cover(_own);
        _covers = true;
    }

    /// <summary>
    /// Lets go of the bundle, which then gives nothing more, and destroys what was loaded from it if asked to. What covered the program's own
    /// assets may still be seen, and goes when nothing uses it any more.
    /// </summary>
    public void Unload(bool withAssets)
    {
        if (_covers) Host.Current.Store.Uncover(_own!);
        else if (withAssets) _own?.DestroyAll();
        (_byName, _covers) = (null, false);
    }

    private static Bundle Of(List<(string Name, ArraySegment<byte> Content)> files, Func<ArraySegment<byte>, Func<byte[]>> reader)
    {
        var own = new AssetStore();
        foreach (var (name, content) in files)
        {
            var asset = new AssetFile(name, reader(content));
            own.Add(asset.Path, asset);
        }
        return new Bundle(own.Share(own.Paths), own);
    }

    private static Func<byte[]> InMemory(ArraySegment<byte> content) => () => [.. content];

    private static Func<byte[]> OnDisk(string file, int offset, int count) => () =>
    {
        using var bundle = File.OpenHandle(file);
        var content = new byte[count];
        return RandomAccess.Read(bundle, content, offset) == count ? content : throw new EndOfStreamException("The cached bundle was cut.");
    };
}
