namespace Game;

/// <summary>The values that <see cref="AssetBundleManager"/> is tuned with.</summary>
public sealed partial class AssetBundleManagerSetting : ManagerSetting;
