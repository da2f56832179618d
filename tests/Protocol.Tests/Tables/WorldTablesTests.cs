/*
 * Checks the lookups that join world, quest, title and guardian gacha sheets. Each test fills the
 * sheets its lookup goes through, then asks a row or a static finder. A broken link mostly shows
 * as 0, null or an empty text rather than an exception, so many of the cases leave a row out on
 * purpose.
 */
using TBL;
using TBL.ClientOnlyTable;
using TBL.ContentsTable;
using TBL.DungeonTable;
using TBL.Quest;
using TBL.Title;
using TBL.WorldMap;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class WorldTablesTests : TablesTest
{
    [Theory]
    [InlineData(101, 1)]
    [InlineData(102, 0)]
    [InlineData(103, 1)]
    [InlineData(999, 0)]
    public void AZoneBelongsToAWorld(int zone, int world)
    {
        // The chapter decides first: 101 reaches world 1 through chapter 5. 102 names chapter 6,
        // which has no row, and gets 0 although world 1 lists it as a town. Only 103, with chapter
        // -1, is looked up among the towns, where the first world listing it wins.
        Rows.Set<World>("WorldID=1 TownZoneID=102|103", "WorldID=2 TownZoneID=103");
        Rows.Set<Chapter>("ChapterID=5 WorldID=1");
        Rows.Set<Zone>("ZoneID=101 ChapterID=5", "ZoneID=102 ChapterID=6", "ZoneID=103 ChapterID=-1");
        Assert.Equal(world, World.FindWorldIdByZoneId(zone));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    [InlineData(3, 0)]
    [InlineData(4, 0)]
    public void ADungeonBelongsToTheWorldOfItsChapter(int dungeon, int world)
    {
        Rows.Set<Chapter>("ChapterID=5 WorldID=1");
        // 65541 is 65536 + 5, so an area id cut to 16 bits would wrongly find chapter 5. Dungeon 4
        // has no row at all.
        Rows.Set<DungeonInfo>("DungeonID=1 AreaID=5", "DungeonID=2 AreaID=-1", "DungeonID=3 AreaID=65541");
        Assert.Equal(world, World.FindWorldIdByDungeonId(dungeon));
    }

    [Fact]
    public void ATaskTellsWhetherItOpensAScreen()
    {
        Rows.Set<Contents>("ID=7 IsQuickMenu=1", "ID=8");
        (bool, bool, bool) Opens(string row)
        {
            var task = Rows.One<QuestTask>(row);
            return (task.IsContentsUIOpen(), task.IsQuickOpenContentsUIAction(), task.IsContentsUIOpenQuestComplete());
        }

        Assert.Equal((true, true, false), Opens("TargetType=UIOpen TargetID=7"));
        Assert.Equal((true, false, false), Opens("TargetType=UIOpen TargetID=8"));
        // The objective type takes precedence: with ContentsUIOpen the task completes by opening
        // the screen and no longer counts as one that opens it.
        Assert.Equal((false, false, true), Opens("TargetType=UIOpen ObjectiveType=ContentsUIOpen"));
        Assert.Equal((false, false, false), Opens("TargetType=Npc TargetID=7"));
        Assert.False(default(QuestTask).IsContentsUIOpen());
    }

    [Fact]
    public void ATaskGivesItsEventWhateverItsType()
    {
        Rows.Set<QuestEvent>("EventID=3 QuestEventType=CutScene");
        var task = Rows.One<QuestTask>("PreEventID=3 PostEventID=4");
        // The event is handed out even when its type is not the one asked for, so callers must not
        // take a non-null event for a match.
        Assert.False(task.IsPreEventType(eQuestEventType.StoryMode, out var found));
        Assert.Equal((3, true), (found?.EventID, task.IsPreEventType(eQuestEventType.CutScene)));
        // Event 4 has no row, and a missing event does not count as type None.
        Assert.False(task.IsPostEventType(eQuestEventType.None, out var missing));
        Assert.Null(missing);
    }

    [Fact]
    public void TextsComeFromTheirIds()
    {
        // Texts show as # and their id, so no real texts are needed.
        TableHost.Text = Rows.ShowText;
        Rows.Set<QuestObjectiveType>("ObjectiveType=Clear Word=12");
        Assert.Equal(("#12", ""), (Rows.One<QuestTask>("ObjectiveType=Clear").GetObjectiveTypeName(),
            Rows.One<QuestTask>("ObjectiveType=Arrive").GetObjectiveTypeName()));
        Assert.Equal(("<color=#FF8000>#5</color>", ""), (Rows.One<TitleTable>("Title=5 TitleColor=FF8000").GetTitleColorName(),
            default(TitleTable).GetTitleColorName()));
    }

    /// <summary>
    /// The level is the index of the first maximum not below the quality: 5 is over 4 but within 6,
    /// so it gives 2. Above the last maximum it is 0 again.
    /// </summary>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(2, 0)]
    [InlineData(10, 4)]
    [InlineData(11, 0)]
    public void QualityFallsIntoALevel(int quality, int level) => Assert.Equal(level,
        Rows.One<GuardianGachaDirection>("ResultStepMax=2|4|6|8|10").CalculateQaulityLevel(quality));

    [Fact]
    public void ARouletteComesByChanceFromItsGroup()
    {
        Rows.Set<GuardianGachaRoulette>("ID=1 RouletteRandomGroup=4", "ID=2 RouletteRandomGroup=5", "ID=3 RouletteRandomGroup=5");
        Rows.Set<GuardianGachaDirection>("ID=1 GuardianDirection=Compose",
            "ID=2 GuardianDirection=Gacha RouletteRate=5000|10000|10000 ResultStepRouletteRandomGroup=5|0|9");
        // A draw without a roulette is counted under 0.
        var drawn = Enumerable.Range(0, 2000).CountBy(_ => GuardianGachaDirection.FindValidGachaRoulette(0)?.ID ?? 0).ToDictionary();

        Assert.Equal([0, 2, 3], drawn.Keys.Order());
        // A rate of 5000 in 10000 gives about 1000 empty draws of 2000, and rows 2 and 3 of group
        // 5 share the rest, about 500 each. The ranges are wide enough that chance hardly ever
        // leaves them.
        Assert.InRange(drawn[0], 850, 1150);
        Assert.InRange(drawn[2], 350, 650);
        // Level 1 has group 0, level 2 a group without rows, and 3 and -1 lie outside the lists.
        Assert.All([1, 2, 3, -1], level => Assert.Null(GuardianGachaDirection.FindValidGachaRoulette(level)));
    }
}
