using LevelDesign;

namespace Game;

public sealed partial class LevelDesignDataManager
{
    /// <summary>The first level that serves a scene, or none.</summary>
    public LDScene? GetLDScene(int Scene_Path_ID) => Levels.Find(level => level._Scene_Path_ID.Contains(Scene_Path_ID));

    /// <summary>The level of a world, or none.</summary>
    /// <param name="zoneId">The row of the world, by its kind.</param>
    /// <param name="levelType">The difficulty of a dungeon; negative for its first.</param>
    public LDScene? GetLDGroup(eWorldType worldType, int zoneId, int levelType) =>
        WorldKinds.Of(worldType).FindLevel(zoneId, Math.Max(levelType, 0)) is { } path ? GetLDScene(path) : null;
}
