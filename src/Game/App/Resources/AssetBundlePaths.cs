namespace Game;

/// <summary>The list of all asset keys, delivered in a bundle itself.</summary>
public sealed partial class AssetBundlePaths : Component
{
    public List<AssetBundlePath> AssetBundlePathList = [];

    public void Init(List<AssetBundlePath> list) => AssetBundlePathList = list;

    /// <summary>The first entry of a key, whatever its case.</summary>
    public AssetBundlePath? GetPath(string key) =>
        AssetBundlePathList.Find(path => path.assetName.Equals(key, StringComparison.OrdinalIgnoreCase));

    /// <summary>The entries by key, whatever its case; of two alike the first one counts.</summary>
    public Dictionary<string, AssetBundlePath> Remap()
    {
        var map = new Dictionary<string, AssetBundlePath>(AssetBundlePathList.Count, StringComparer.OrdinalIgnoreCase);
        foreach (var path in AssetBundlePathList) map.TryAdd(path.assetName, path);
        return map;
    }
}
