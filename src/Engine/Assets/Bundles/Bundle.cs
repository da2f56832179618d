namespace Engine;

/// <summary>Assets that are delivered together, each found by its file's name alone.</summary>
public sealed class Bundle
{
    private readonly bool _owned;
    private AssetStore? _store;

    /// <param name="owned">False when the assets belong to the built-in store, which goes on using them.</param>
    internal Bundle(AssetStore store, bool owned)
    {
        _store = store;
        _owned = owned;
    }

    /// <summary>Opens a bundle from its bytes; null when they are cut or damaged.</summary>
    public static Bundle? Open(byte[] bytes)
    {
        if (BundleFile.Read(bytes) is not { } files) return null;
        var store = new AssetStore();
        foreach (var (name, content) in files)
        {
            var asset = new AssetFile(name, () => [.. content]);
            store.Add(Path.GetFileName(asset.Path), asset);
        }
        return new Bundle(store, owned: true);
    }

    /// <summary>Opens a bundle only if it is this version.</summary>
    internal static Bundle? Open(byte[] bytes, UInt128 hash) => Open(bytes) is { } bundle && BundleFile.HashOf(bytes) == hash ? bundle : null;

    public T? Load<T>(string name) where T : class => _store?.Load<T>(name);

    /// <summary>Completes in a later frame, with null when the asset is missing.</summary>
    public AsyncOperation<T> LoadAsync<T>(string name) where T : class => (_store ?? AssetStore.Empty).LoadAsync<T>(name);

    /// <summary>Lets go of the bundle, which then gives nothing more, and destroys what was loaded from it if asked to.</summary>
    public void Unload(bool withAssets)
    {
        if (withAssets && _owned) _store?.DestroyAll();
        _store = null;
    }
}
