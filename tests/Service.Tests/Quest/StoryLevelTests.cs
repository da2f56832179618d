using TBL;
using TBL.Drop;
using TBL.Quest;
using TBL.RewardTable;

namespace Service.Tests;

/// <summary>Someone who does nothing but the story.</summary>
public sealed class StoryLevelTests : IDisposable
{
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

    private static double Kill(int monster) => Drop.Map_[TBL.MonsterTable.Monster.Map_[monster].Drop_ID].EXPMin;

    private void Do(QuestGroup quest)
    {
        _experience += FixedReward.Map_[quest.RewardID].EXP;
        foreach (var task in quest.TaskID.Where(static id => id > 0).Select(static id => QuestTask.Map_[id]))
            if (task.ObjectiveType is eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item) _experience += Kill(task.ObjectiveID[0]) * task.ObjectiveQuantity;
    }
}
