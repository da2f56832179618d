using DB.game;
using TBL.WorldMap;

public static partial class SharedProcess
{
    /// <summary>Whether a character has done the quest that opens a zone.</summary>
    public static bool IsOpenZone(PCTables pcTables, int zoneID) => Zone.Find(zoneID) is { } zone && IsOpen(pcTables, zone);

    /// <summary>The same for all zones of a chapter, in their order on the map.</summary>
    public static bool[] ChapterOpenZone(PCTables pcTables, int chapterID) =>
        [.. Zone.Array_.Where(zone => zone.ChapterID == chapterID).OrderBy(zone => zone.Priority).Select(zone => IsOpen(pcTables, zone))];

    private static bool IsOpen(PCTables pcTables, Zone zone) => zone.ClearQuestID <= 0 || pcTables.ClearQuest(zone.ClearQuestID);
}
