namespace Game;

/// <summary>The level designs of all areas.</summary>
public sealed partial class LevelDesignDataManager
{
    /// <summary>The level of a scene, or none.</summary>
    public LevelDesign.LDScene? GetLDScene(int Scene_Path_ID)
    {
        Unbuilt.Tell();
        return null;
    }

    /// <summary>Reads the level design of every area path.</summary>
    public bool ReadData(DeviceLanguage language, bool isResourceLoad)
    {
        Unbuilt.Tell();
        return true;
    }
}
