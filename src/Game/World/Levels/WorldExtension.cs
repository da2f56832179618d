using TBL.DungeonTable;
using TBL.WorldMap;

namespace Game;

/// <summary>What belongs to a world of the map.</summary>
public static class WorldExtension
{
    private static readonly HashSet<int> tempChapterSet = [];

    /// <summary>Fills a list with the dungeons that the chapters of a world have.</summary>
    public static void GetWorldDungeonList(this World? world, List<DungeonInfo> dungeons)
    {
        dungeons.Clear();
        if (world is null) return;
        tempChapterSet.Clear();
        foreach (var chapter in Chapter.Array_)
            if (chapter.WorldID == world.WorldID) tempChapterSet.Add(chapter.ChapterID);
        foreach (var dungeon in DungeonInfo.Array_)
            if (!dungeon.IsTest && dungeon.AreaID != -1 && dungeon.isDungeon && tempChapterSet.Contains(dungeon.AreaID)) dungeons.Add(dungeon);
    }
}
