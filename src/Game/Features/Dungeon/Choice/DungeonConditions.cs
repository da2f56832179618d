/*
 * Yields one sentence for each unmet condition of a DungeonEntry, in a fixed order. The conditions
 * are tested only while the caller enumerates, and the entry must have been through Init by then,
 * since its table row is read.
 */
using DB;
using TBL.Quest;
using UIExtension;

namespace Game;

/// <summary>Puts into words what keeps the player from a dungeon.</summary>
internal static class DungeonConditions
{
    private const int NeedsLevel = 200270, NeedsItemLevel = 200280, NeedsQuest = 200320, EntriesOf = 201070, EntriesToday = 201080, NeedsVictory = 916000303;

    /// <param name="isBrief">The equipment is only mentioned to those who have the level.</param>
    public static IEnumerable<string> Missing(DungeonEntry entry, int level, bool isBrief = false)
    {
        var dungeon = entry.tblInfo!;
        if (!entry.IsLevelCondition(level)) yield return TextExtension.GetText(NeedsLevel, dungeon.RequireLevel[level]);
        // When brief, a character lacking both level and equipment reads only about the level;
        // otherwise about both.
        if (!entry.IsItemLevelCondition(level) && !(isBrief && !entry.IsLevelCondition(level))) yield return TextExtension.GetText(NeedsItemLevel, dungeon.RequireItemLevel[level]);
        if (!entry.IsQuestCondition(level)) yield return TextExtension.GetText(NeedsQuest, TitleOf(dungeon.ClearQuestID[level]));
        if (!entry.IsDungeonCondition(level)) yield return TextExtension.GetText(NeedsVictory);
        if (!entry.IsRaidEntryCountCondition(level))
            yield return $"{TextExtension.GetText(EntriesToday, entry.GetRaidJoinCount(level))} {TextExtension.GetText(EntriesOf, RecordHost.Player.vipInfo.RaidEntryCount)}";
    }

    /// <summary>
    /// A quest without a table row gives an empty title, so the sentence still appears.
    /// </summary>
    private static string TitleOf(int quest) => QuestGroup.Map_.TryGetValue(quest, out var row) ? TextExtension.GetMessageText(row.Title) : "";
}
