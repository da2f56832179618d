namespace Game;

public static class AssetBundleUtility
{
    /// <summary>How addresses of bundle sets name this machine.</summary>
    public static string GetAssetBundlePlatformName() =>
        OperatingSystem.IsWindows() ? nameof(AssetBundlePlatform.Windows) : OperatingSystem.IsMacOS() ? "OSX" : nameof(AssetBundlePlatform.Android);
}
