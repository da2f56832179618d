using System.Collections;

namespace Game;

/// <summary>
/// Knows the bundles of the current build: two sets, one with all resources and one with the tables of the player's language. It
/// reads their lists, downloads what the disk lacks, opens all of them before the game begins, and then gives their assets.
/// </summary>
public sealed partial class AssetBundleManager : GlobalManager<AssetBundleManagerSetting>
{
    /// <summary>By name; both sets together.</summary>
    private readonly Dictionary<string, AssetbundleInfo> _asetbundleInfos = [];

    /// <summary>False in tools, where no asset comes from bundles.</summary>
    public bool UseAssetBundle { get; private set; }

    public bool IsLoadedAssetBundles => _asetbundleInfos.Values.Any(bundle => bundle._assetBundle is not null);

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        UseAssetBundle = Host.GameRuns;
    }

    /// <summary>Lets go of all bundles and of what was loaded from them.</summary>
    public void UnLoadAllAssetbundle() => ClearAssetBundleGroup(_asetbundleInfos);

    public void ClearAssetBundleGroup(Dictionary<string, AssetbundleInfo> bundleGroup)
    {
        foreach (var bundle in bundleGroup.Values) bundle._assetBundle?.Unload(withAssets: true);
        bundleGroup.Clear();
        // The next version may bring other keys.
        _assetbundlePathDictionary = null;
    }

    /// <summary>A routine that also waits until the memory is free.</summary>
    public IEnumerator UnloadAll()
    {
        UnLoadAllAssetbundle();
        yield return Assets.FreeUnused();
        GC.Collect();
    }
}
