using TBL.DungeonTable;

namespace TBL.WorldMap;

public sealed partial class World
{
    private const int NoChapter = -1;

    /// <summary>The world of a zone, 0 for none. Towns belong to no chapter: their worlds list them.</summary>
    public static int FindWorldIdByZoneId(int zoneId)
    {
        if (Zone.Find(zoneId) is not { } zone) return 0;
        if (zone.ChapterID != NoChapter) return FindWorldIdByChapterId(zone.ChapterID);
        foreach (var world in Array_)
            if (world.TownZoneID.Contains(zoneId)) return world.WorldID;
        return 0;
    }

    /// <summary>The world of a dungeon, 0 for none.</summary>
    public static int FindWorldIdByDungeonId(int dungeonId) =>
        DungeonInfo.Find(dungeonId) is { } dungeon ? FindWorldIdByChapterId(dungeon.AreaID) : 0;

    private static int FindWorldIdByChapterId(int chapterId) =>
        chapterId == (short)chapterId && Chapter.Map_.TryGetValue((short)chapterId, out var chapter) ? chapter.WorldID : 0;
}
