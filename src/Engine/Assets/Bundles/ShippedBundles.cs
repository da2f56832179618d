namespace Engine;

/// <summary>The program's own content as bundles that need no download. Lists made with the content tell which versions it holds.</summary>
internal sealed class ShippedBundles
{
    private readonly AssetStore _store;
    private readonly Dictionary<UInt128, (BundleSet Set, string Name)> _bundles = [];

    public ShippedBundles(AssetStore store)
    {
        _store = store;
        foreach (var set in BundleSet.Of(store.Paths))
        {
            if (store.Load<byte[]>(set.ListPath) is not { } list || Bundle.Open(list)?.Load<BundleManifest>(BundleManifest.AssetName) is not { } manifest) continue;
            foreach (var (name, hash) in manifest.Bundles) _bundles[hash] = (set, name);
        }
    }

    public bool Has(UInt128 hash) => _bundles.ContainsKey(hash);

    public Bundle? Open(UInt128 hash)
    {
        if (!_bundles.TryGetValue(hash, out var bundle)) return null;
        return new Bundle(_store.Share(bundle.Set.Assets(bundle.Name)));
    }
}
