using TBL;
using TBL.ContentsTable;
using TBL.Drop;
using TBL.DungeonTable;
using TBL.Mission;
using TBL.Quest;
using TBL.RewardTable;

namespace Service.Tests;

/// <summary>Someone who does what lies on the way and wins each dungeon once, and never hunts for its own sake.</summary>
public sealed class StoryLevelTests : IDisposable
{
    private const int Missions = 5;

    private readonly HashSet<int> _done = [0];
    private readonly HashSet<int> _days = [];
    private readonly HashSet<int> _won = [];
    private double _experience;

    public StoryLevelTests() => Assert.True(GameTables.Load(Path.Combine(AppContext.BaseDirectory, "../../../content"), "English"));

    private int Level => TBL.PlayerLevelTable.Character.Array_.Where(row => row.ClassType == eCharacterClassType.Varnoth && row.MinExp <= _experience).Max(static row => row.Level);

    public void Dispose() => TableFiles.Reset();

    [Fact]
    public void The_story_asks_nobody_for_more_than_it_has_given()
    {
        List<string> walls = [];
        for (var quest = QuestGroup.Array_[0]; quest != null; quest = QuestGroup.Map_.GetValueOrDefault(quest.NextGroupID))
        {
            while (Array.Find(QuestGroup.Array_, row => row.QuestType != eQuestType.Main && IsOpen(row)) is { } other) Do(other);
            DoMissionsOfADay();
            while (Level < quest.RequireLevel && WinNextDungeon()) DoMissionsOfADay();
            if (Level < quest.RequireLevel) walls.Add($"{quest.QuestID} asks for level {quest.RequireLevel}, one has {Level}");
            Do(quest);
        }
        Assert.Empty(walls);
    }

    [Fact]
    public void Whoever_reached_a_level_keeps_it_when_levels_take_more_than_they_once_did()
    {
        var veteran = new Character(new Account(new AccountRow()));
        (veteran.Tables.character.class_type, veteran.Tables.character.level, veteran.Tables.exp.value) = (eCharacterClassType.Varnoth, 27, 108_829);
        veteran.Complete();
        _experience = veteran.Tables.exp.value;
        Assert.Equal(27, Level);
    }

    private static double Kill(int monster)
    {
        var drop = Drop.Map_[TBL.MonsterTable.Monster.Map_[monster].Drop_ID];
        return (drop.EXPMin + drop.EXPMax) / 2.0;
    }

    private bool IsOpen(QuestGroup quest) => !_done.Contains(quest.QuestID) && _done.Contains(quest.RequireClearQuest) && quest.RequireLevel <= Level;

    private void Do(QuestGroup quest)
    {
        _done.Add(quest.QuestID);
        _experience += FixedReward.Map_[quest.RewardID].EXP;
        foreach (var task in quest.TaskID.Where(static id => id > 0).Select(static id => QuestTask.Map_[id]))
            if (task.ObjectiveType is eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item) _experience += Kill(task.ObjectiveID[0]) * task.ObjectiveQuantity;
    }

    /// <summary>The easiest that nobody has won yet; false when all that are left are too hard.</summary>
    private bool WinNextDungeon()
    {
        var levels = from dungeon in DungeonInfo.Array_
                     where !dungeon.IsStoryMode
                     from id in dungeon.LevelInfoID.Where(static id => id > 0)
                     let level = DungeonLevelInfo.Map_[id]
                     where level.MonsterLevel <= Level && !_won.Contains(id)
                     orderby level.MonsterLevel
                     select (Id: id, Reward: id == dungeon.LevelInfoID[0] ? dungeon.FirstClearRewardID : 0, Drop: level.DropID[0]);
        if (levels.FirstOrDefault() is not { Id: > 0 } next) return false;
        _won.Add(next.Id);
        _experience += (Drop.Map_[next.Drop].EXPMin + Drop.Map_[next.Drop].EXPMax) / 2.0 + (FixedReward.Map_.GetValueOrDefault(next.Reward)?.EXP ?? 0);
        return true;
    }

    /// <summary>Once for each span of levels: a hunt, and two things that take none.</summary>
    private void DoMissionsOfADay()
    {
        if (Level < Contents.Map_[Missions].ContentsLockValue) return;
        var hunt = Array.Find(DailyMissionList.Array_, row => row.MissionGroup == eDailyMissionGroup.Field && row.Min_Level <= Level && Level <= row.Max_Level);
        if (hunt == null || !_days.Add(hunt.Min_Level)) return;
        _experience += 3 * FixedReward.Map_[hunt.RewardID].EXP + hunt.Quantity * Kill(hunt.SpecialNodeID);
    }
}
