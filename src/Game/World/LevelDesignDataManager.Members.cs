namespace Game;

/// <summary>The level designs of all areas.</summary>
public sealed partial class LevelDesignDataManager
{
    /// <summary>Reads the level design of every area path.</summary>
    public bool ReadData(DeviceLanguage language, bool isResourceLoad)
    {
        Unbuilt.Tell();
        return true;
    }
}
