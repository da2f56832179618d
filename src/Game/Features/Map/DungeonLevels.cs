using TBL.DungeonTable;

namespace Game;

/// <summary>The difficulties of dungeons and raids.</summary>
internal static class DungeonLevels
{
    /// <summary>The row of one of a dungeon's difficulties, if it has that one.</summary>
    public static DungeonLevelInfo? Find(int dungeonId, int levelType) =>
        DungeonInfo.Map_.TryGetValue(dungeonId, out var dungeon) && levelType >= 0 && levelType < dungeon.LevelInfoID.Length
            ? DungeonLevelInfo.Map_.GetValueOrDefault(dungeon.LevelInfoID[levelType])
            : null;
}
