using DB;
using DB.game;
using TBL.DungeonTable;

namespace Game;

/// <summary>A dungeon or raid as the character in play knows it, and whether he may go in.</summary>
public sealed class DungeonEntry
{
    /// <summary>None before <see cref="Init"/>.</summary>
    public DungeonInfo? tblInfo { get; set; }

    public bool is_valid_quest { get; set; }

    /// <summary>The reward for the first victory was given.</summary>
    public bool is_first_reward { get; set; }

    public bool is_clear { get; set; }

    /// <summary>The entries of this day, by difficulty.</summary>
    public List<short> entry_count { get; } = [];

    public int dungeonID => tblInfo?.DungeonID ?? 0;

    private t_dungeon? Record => RecordHost.Player.dungeon.Find(record => record.id == dungeonID);

    /// <param name="levelMode">The difficulty for which the quest is asked.</param>
    public void Init(DungeonInfo tblDungeonInfo, int levelMode)
    {
        tblInfo = tblDungeonInfo;
        var record = Record;
        (is_clear, is_first_reward) = (record is { is_clear: >= 0 }, record is { is_first_reward: true });
        is_valid_quest = !HasQuest(levelMode) || RecordHost.Player.ClearQuest(tblDungeonInfo.ClearQuestID[levelMode]);
        for (var i = 0; i < tblDungeonInfo.LevelInfoID.Length; i++) entry_count.Add((short)(record?.GetValidEntryCount(i) ?? 0));
    }

    public bool IsQuestCondition(int idx) => is_valid_quest || !HasQuest(idx);

    public bool IsLevelCondition(int idx) => tblInfo!.RequireLevel[idx] is var level && (level == -1 || RecordHost.Player.character.level >= level);

    public bool IsItemLevelCondition(int idx) => tblInfo!.RequireItemLevel[idx] is var level && (level == 0 || RecordHost.Player.equipItemAvgLevel >= level);

    /// <summary>Some difficulties are for who has been there before.</summary>
    public bool IsDungeonCondition(int idx) => tblInfo!.ClearDungeonID[idx] == -1 || Record is { is_clear: >= 0 };

    public bool IsRaidEntryCountCondition(int idx) => tblInfo!.isDungeon || GetRaidJoinCount(idx) < RecordHost.Player.vipInfo.RaidEntryCount;

    public bool IsAllCondition(int idx) =>
        IsQuestCondition(idx) && IsLevelCondition(idx) && IsDungeonCondition(idx) && IsItemLevelCondition(idx) && IsRaidEntryCountCondition(idx);

    /// <summary>The raid's entries of this day; 0 for a dungeon.</summary>
    public int GetRaidJoinCount(int idx) => tblInfo is { isDungeon: false } ? Record?.GetValidEntryCount(idx) ?? 0 : 0;

    private bool HasQuest(int idx) => tblInfo!.ClearQuestID[idx] != -1;
}
