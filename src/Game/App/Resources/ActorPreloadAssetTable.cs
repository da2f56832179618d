namespace Game;

/// <summary>What to load before the characters of a scene appear.</summary>
public sealed partial class ActorPreloadAssetTable : DataAsset
{
    /// <summary>One entry at most for each class of players and each monster.</summary>
    [Authored] public List<PreloadAssetData> _preloadAssetData = [];
}
