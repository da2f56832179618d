namespace Game;

/// <summary>For which machines a set of bundles was made.</summary>
public enum AssetBundlePlatform
{
    Android = 0,
    iOS = 1,
    Windows = 2,
}
