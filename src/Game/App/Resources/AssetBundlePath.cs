namespace Game;

/// <summary>Tells in which bundle the asset of a key lies.</summary>
[Authored]
public partial class AssetBundlePath
{
    /// <summary>The key, which is also the asset's name in its bundle.</summary>
    public string assetName = "";
    public string bundleName = "";
    public string devBundleName = "";
    public string devAssetName = "";
}
