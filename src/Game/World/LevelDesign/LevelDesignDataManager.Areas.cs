using LevelDesign;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.GuildTable;
using TBL.PveDailyDungeon;
using TBL.WorldMap;

namespace Game;

public sealed partial class LevelDesignDataManager
{
    /// <summary>The first level that serves a scene, or none.</summary>
    public LDScene? GetLDScene(int Scene_Path_ID) => Levels.Find(level => level._Scene_Path_ID.Contains(Scene_Path_ID));

    /// <summary>The level of a world, or none.</summary>
    /// <param name="zoneId">The row of the world, by its kind.</param>
    /// <param name="levelType">The difficulty of a dungeon; negative for its first.</param>
    public LDScene? GetLDGroup(eWorldType worldType, int zoneId, int levelType) =>
        PathOf(worldType, zoneId, levelType) is { } path ? GetLDScene(path) : null;

    private static int? PathOf(eWorldType worldType, int id, int levelType) => worldType switch
    {
        eWorldType.Town or eWorldType.HuntingField => Zone.Map_.GetValueOrDefault(id)?.ScenePathID,
        eWorldType.Guild => GuildZone.Map_.GetValueOrDefault(id)?.ScenePathID,
        eWorldType.Dungeon or eWorldType.Raid => PathOfDungeon(id, Math.Max(levelType, 0)),
        eWorldType.PVPHonor or eWorldType.PVPCrimsonBattle or eWorldType.Preview => GameMode.Map_.GetValueOrDefault(id)?.ScenePathID,
        eWorldType.ChallengeTower => Array.Find(GameMode.Array_, mode => mode.WorldType == eWorldType.ChallengeTower)?.ScenePathID,
        eWorldType.DailyDungeon => DungeonPlayInfo.Map_.GetValueOrDefault(id)?.ScenePathID,
        _ => null,
    };

    /// <summary>Whoever came by a quick match plays in the dungeon's field.</summary>
    private static int? PathOfDungeon(int id, int levelType)
    {
        if (!DungeonInfo.Map_.TryGetValue(id, out var dungeon) || levelType >= dungeon.LevelInfoID.Length
            || !DungeonLevelInfo.Map_.TryGetValue(dungeon.LevelInfoID[levelType], out var level)) return null;
        return Global.GameManager.IngameSetting.WorldTypeArg == 0 ? level.FieldScenePathID : level.ScenePathID;
    }
}
