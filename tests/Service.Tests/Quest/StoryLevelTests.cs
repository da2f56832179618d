/*
 * Reckons from the game's tables, without a service, whether the story alone carries a player
 * through. Story follows the chain of quests, Do adds what each one yields to _experience, and
 * Level reads the level from that sum. The remaining tests hold other tables against the same
 * quests: screens, potions and the levels of older characters.
 */
using TBL;
using TBL.Drop;
using TBL.ItemTable;
using TBL.Quest;
using TBL.RewardTable;

namespace Service.Tests;

/// <summary>Someone who does nothing but the story.</summary>
public sealed class StoryLevelTests : IDisposable
{
    private double _experience;

    /// <summary>
    /// The tables are static, so they are loaded for each test and given back in Dispose.
    /// </summary>
    public StoryLevelTests() => Assert.True(GameTables.Load(Path.Combine(AppContext.BaseDirectory, "../../../content"), "English"));

    /// <summary>
    /// The highest row of the class whose MinExp has been reached. The table needs a row that
    /// starts at 0, since Max throws when nothing is left.
    /// </summary>
    private int Level => TBL.PlayerLevelTable.Character.Array_.Where(row => row.ClassType == eCharacterClassType.Varnoth && row.MinExp <= _experience).Max(static row => row.Level);

    public void Dispose() => TableFiles.Reset();

    [Fact]
    public void The_story_asks_nobody_for_more_than_it_has_given()
    {
        List<string> walls = [];
        // The level is checked before the quest is done, as its own reward cannot help one to
        // begin it. All walls are gathered, so a failure names every one.
        foreach (var quest in Story())
        {
            if (Level < quest.RequireLevel) walls.Add($"{quest.QuestID} asks for level {quest.RequireLevel}, one has {Level}");
            Do(quest);
        }
        Assert.Empty(walls);
    }

    [Fact]
    public void No_quest_leads_to_a_screen_that_is_still_closed() => Assert.Empty(
        from task in QuestTask.Array_
        where task.TargetType == eQuestTargetType.UIOpen
        let screen = TBL.ContentsTable.Contents.Map_[task.TargetID]
        let quest = QuestGroup.Map_[task.QuestGroupID]
        where screen.ContentsLockType == "Level" && quest.RequireLevel < screen.ContentsLockValue
        select $"{quest.QuestID} begins at level {quest.RequireLevel}, the screen opens at {screen.ContentsLockValue}");

    [Fact]
    public void Whoever_reached_a_level_keeps_it_when_levels_take_more_than_they_once_did()
    {
        var veteran = new Character(new Account(new AccountRow()));
        (veteran.Tables.character.class_type, veteran.Tables.character.level, veteran.Tables.exp.value) = (eCharacterClassType.Varnoth, 27, 108_829);
        // The sum after Complete must lie within level 27 of the present table, neither short of
        // its MinExp nor far enough for a higher row.
        veteran.Complete();
        _experience = veteran.Tables.exp.value;
        Assert.Equal(27, Level);
    }

    /// <summary>The first potion stays on the button until its player chooses another: it must neither grow too weak nor run dry beside a full bag.</summary>
    [Fact]
    public void The_story_gives_the_potion_that_one_drinks_from_the_start_and_it_serves_at_every_level()
    {
        // Single fails if two starting outfits have different first potions.
        var first = TBL.PlayerTable.EquipInfo.Array_.Select(static start => start.Inventory_ItemID.First(Potion.Map_.ContainsKey)).Distinct().Single();
        Assert.Equal(eItemPotionType.HpRatio, Potion.Map_[first].Type);
        var given = Story().SelectMany(static quest => FixedReward.Map_[quest.RewardID].ItemID).Where(Potion.Map_.ContainsKey).ToList();
        // Needed because Assert.All passes on an empty list.
        Assert.NotEmpty(given);
        Assert.All(given, potion => Assert.Equal(first, potion));
    }

    private static IEnumerable<QuestGroup> Story()
    {
        // Ends at the first NextGroupID that is no quest, so the chain must not lead back into
        // itself.
        for (var quest = QuestGroup.Array_[0]; quest != null; quest = QuestGroup.Map_.GetValueOrDefault(quest.NextGroupID)) yield return quest;
    }

    /// <summary>
    /// Takes the least that a kill can give, so the reckoning does not count on luck.
    /// </summary>
    private static double Kill(int monster) => Drop.Map_[TBL.MonsterTable.Monster.Map_[monster].Drop_ID].EXPMin;

    private void Do(QuestGroup quest)
    {
        _experience += FixedReward.Map_[quest.RewardID].EXP;
        // Ids of 0 are empty places. Only the first objective counts, with one kill for each
        // piece: ten pieces at 5 experience add 50.
        foreach (var task in quest.TaskID.Where(static id => id > 0).Select(static id => QuestTask.Map_[id]))
            if (task.ObjectiveType is eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item) _experience += Kill(task.ObjectiveID[0]) * task.ObjectiveQuantity;
    }
}
