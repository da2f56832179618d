namespace Game;

public sealed partial class AssetBundleManager
{
    private const string KeyMapPath = "SpriteResources/AssetBundlePaths";
    private const string FolderMark = "__";

    /// <summary>Where the asset of each key lies; none until the bundles are open.</summary>
    private Dictionary<string, AssetBundlePath>? _assetbundlePathDictionary;

    /// <summary>The bundle in which the asset of a path lies: one for each folder, and one for all tables.</summary>
    public static string ExtractBundleNames(string path) => BundleSet.BundleOf(path);

    /// <summary>The asset's name in its bundle.</summary>
    public static string ExtractAssetNames(string? path) => path is null ? "" : path[(path.LastIndexOf('/') + 1)..];

    /// <summary>The asset of a path; a missing one is reported.</summary>
    public T? LoadAsset<T>(string path) where T : class
    {
        var asset = default(T);
        if (UseAssetBundle)
        {
            var name = ExtractAssetNames(path);
            if (name.Length == 0)
            {
                Log.Warning("wrong path : " + path);
                return null;
            }
            asset = LoadAssetBundle(ExtractBundleNames(path))?.Load<T>(name);
        }
        if (asset is null) Log.Warning($"There is no asset with name \"{path}\"");
        return asset;
    }

    /// <summary>The asset of a key; a missing one is reported.</summary>
    public T? LoadAssetByKey<T>(string assetName) where T : class
    {
        if (GetAssetbundlePathInfo(assetName) is not { } path) return null;
        var asset = default(T);
        if (UseAssetBundle)
        {
            if (IsWrongKey(path)) return null;
            var bundle = LoadAssetBundle(path.bundleName);
            if (bundle is null) Log.Warning($"There is no assetbundle \"{path.bundleName}\"");
            asset = bundle?.Load<T>(path.assetName);
        }
        if (asset is null) Log.Warning($"There is no asset with key \"{assetName}\"");
        return asset;
    }

    /// <summary>Loads the asset of a key beside the frames; none when it cannot begin.</summary>
    public AsyncOperation<T>? LoadAssetAsyncByKey<T>(string assetName) where T : class
    {
        if (GetAssetbundlePathInfo(assetName) is not { } path || !UseAssetBundle || IsWrongKey(path)) return null;
        return LoadAssetBundle(path.bundleName)?.LoadAsync<T>(path.assetName);
    }

    /// <summary>Where the asset of a key lies, whatever the key's case. A whole path is a key too, as tables give it for bodies and their parts.</summary>
    public AssetBundlePath? GetAssetbundlePathInfo(string assetName)
    {
        if (assetName.Contains('/')) return new AssetBundlePath { assetName = ExtractAssetNames(assetName), bundleName = ExtractBundleNames(assetName) };
        if (_assetbundlePathDictionary is null && LoadAsset<SceneObject>(KeyMapPath) is { } keys)
            _assetbundlePathDictionary = keys.GetComponent<AssetBundlePaths>().Live()?.Remap();
        if (_assetbundlePathDictionary?.GetValueOrDefault(assetName) is { } path) return path;
        Log.Warning("wrong assetbundle key : " + assetName);
        return null;
    }

    /// <summary>The open bundle of a folder; one that the lists do not name is part of the next folder upwards.</summary>
    public Bundle? LoadAssetBundle(string bundleName)
    {
        while (true)
        {
            if (_asetbundleInfos.TryGetValue(bundleName, out var bundle)) return bundle._assetBundle;
            var end = bundleName.LastIndexOf(FolderMark, StringComparison.Ordinal);
            if (end < 0) return null;
            bundleName = bundleName[..end];
        }
    }

    private static bool IsWrongKey(AssetBundlePath path)
    {
        var isWrong = path.bundleName.Length == 0 || path.assetName.Length == 0;
        if (isWrong) Log.Warning("wrong asset key : " + path.assetName);
        return isWrong;
    }
}
