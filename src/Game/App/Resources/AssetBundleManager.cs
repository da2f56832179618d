namespace Game;

/// <summary>Downloads, keeps and opens the content bundles.</summary>
public sealed partial class AssetBundleManager : GlobalManager<AssetBundleManagerSetting>;
