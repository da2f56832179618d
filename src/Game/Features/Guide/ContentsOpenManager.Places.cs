/*
 * Decides whether zones, chapters, Velmarch and dungeons are open to the character, and tells the
 * player what is lacking. A check gives NotOpen while a quest or level is missing, NewOpen until
 * the place is marked as seen, and AlreadyOpen from then on. For all but dungeons the check itself
 * sets the mark, so asking twice gives different answers. A place without a table row counts as
 * open.
 */
using DB;
using TBL.DungeonTable;
using TBL.PveVelmarch;
using TBL.WorldMap;
using UIExtension;

namespace Game;

// Zones, chapters and dungeons.
public static partial class ContentsOpenManager
{
    public static ContentsOpenStatus GetZoneOpenStatus(int zoneId)
    {
        // A zone that asks for no quest is open from the start; it is never reported as new and no
        // mark is saved.
        if (!Zone.Map_.TryGetValue(zoneId, out var zone) || zone.ClearQuestID <= 0) return ContentsOpenStatus.AlreadyOpen;
        if (!RecordHost.Player.ClearQuest(zone.ClearQuestID)) return ContentsOpenStatus.NotOpen;
        return SeeFirst(GetZoneOpenInfo(zoneId), () => SaveZoneOpenInfo(zoneId));
    }

    /// <summary>A chapter that was open once stays so.</summary>
    public static ContentsOpenStatus GetChapterOpenStatus(short chapterId)
    {
        if (GetChapterOpenInfo(chapterId)) return ContentsOpenStatus.AlreadyOpen;
        if (!Chapter.Map_.TryGetValue(chapterId, out var chapter) || chapter.ClearQuestID <= 0) return ContentsOpenStatus.AlreadyOpen;
        if (!RecordHost.Player.ClearQuest(chapter.ClearQuestID)) return ContentsOpenStatus.NotOpen;
        // False is certain here, as a saved mark has already returned at the top.
        return SeeFirst(false, () => SaveChapterOpenInfo(chapterId));
    }

    public static ContentsOpenStatus GetVelmarchOpenStatus()
    {
        if (BaseValue.Array_.FirstOrDefault() is not { } floors) return ContentsOpenStatus.AlreadyOpen;
        // Reaching EntranceLevel exactly is enough.
        if (RecordHost.Player.character.level < floors.EntranceLevel) return ContentsOpenStatus.NotOpen;
        return SeeFirst(GetVelmarchOpenInfo(), SaveVelmarchOpenInfo);
    }

    /// <summary>Stays new until the screen that shows the dungeon calls <see cref="SaveDungeonOpenInfo"/>.</summary>
    public static ContentsOpenStatus GetDungeonOpenStatus(int dungeonId, int levelType)
    {
        if (!DungeonInfo.Map_.TryGetValue(dungeonId, out var dungeon)) return ContentsOpenStatus.AlreadyOpen;
        // levelType picks the difficulty and must be a valid index in both arrays. ClearDungeonID
        // below may be shorter; a missing entry there reads as 0 and asks for nothing.
        var (level, quest) = (dungeon.RequireLevel[levelType], dungeon.ClearQuestID[levelType]);
        if (RecordHost.Player.character.level < level || (quest > 0 && !RecordHost.Player.ClearQuest(quest))) return ContentsOpenStatus.NotOpen;
        // The harder difficulties are for who has won.
        if (dungeon.ClearDungeonID.ElementAtOrDefault(levelType) > 0 && !RecordHost.Player.dungeon.Exists(record => record.id == dungeonId && record.is_clear >= 0)) return ContentsOpenStatus.NotOpen;
        return GetDungeonOpenInfo(dungeonId, levelType) ? ContentsOpenStatus.AlreadyOpen : ContentsOpenStatus.NewOpen;
    }

    public static void ShowZoneNotOpenPopup(int zoneId)
    {
        if (Zone.Map_.TryGetValue(zoneId, out var zone)) TellQuest(zone.Title, zone.ClearQuestID);
    }

    public static void ShowChapterNotOpenPopup(int chapterId)
    {
        // The table is keyed by short, so the id must fit one.
        if (Chapter.Map_.TryGetValue((short)chapterId, out var chapter)) TellQuest(chapter.Title, chapter.ClearQuestID);
    }

    public static void ShowDungeonNotOpenPopup(int dungeonId)
    {
        if (!DungeonInfo.Map_.TryGetValue(dungeonId, out var dungeon)) return;
        var title = TextExtension.GetText(dungeon.Title);
        // The reason given is that of the first difficulty. A quest goes before a level, and an
        // item level is named only together with a level: no quest, level 30 and item level 0 lead
        // to the message with the level alone.
        var (quest, level, items) = (dungeon.ClearQuestID[0], dungeon.RequireLevel[0], dungeon.RequireItemLevel[0]);
        if (quest > 0)
        {
            if (TitleOfQuest(quest) is { } name) Tell(PlaceByQuest, title, name);
        }
        else if (level > 0 && items > 0) Tell(ByLevelAndItems, title, level, items);
        else if (level > 0) Tell(ByLevel, title, level);
    }

    private static void TellQuest(int title, int questId)
    {
        // A quest without a title still gets an answer, the general message that the place is
        // closed.
        if (TitleOfQuest(questId) is { } quest) Tell(PlaceByQuest, TextExtension.GetText(title), quest);
        else Tell(Closed);
    }

    /// <summary>
    /// Saves on the first look only, so NewOpen is returned once and the caller has to use it then.
    /// </summary>
    private static ContentsOpenStatus SeeFirst(bool seen, Action save)
    {
        if (seen) return ContentsOpenStatus.AlreadyOpen;
        save();
        return ContentsOpenStatus.NewOpen;
    }
}
