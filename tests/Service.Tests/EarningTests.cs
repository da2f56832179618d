/*
 * Works out from the game tables what an hour of play brings at levels 10, 20 and 30, and fails
 * when the README beside the tables says otherwise. The constructor loads the tables, which the
 * functions in s_ways read later, when the test calls them. Quest, Dungeon, Best and the lambdas
 * pick a row for a level, Fixed and Dropped turn its reward into a Pay, and the test scales that
 * to an hour. A change in a table or in a run's minutes that shifts a rounded figure calls for a
 * change of the README too.
 */
using System.Globalization;
using TBL;
using TBL.ContentsTable;
using TBL.Drop;
using TBL.DungeonTable;
using TBL.Mission;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;
using TBL.PveVelmarch;
using TBL.Quest;
using TBL.ReferenceMonsterTable;
using TBL.RewardTable;
using TBL.WorldMap;

namespace Service.Tests;

/// <summary>Who changes a number reads beside the tables what an hour brings. This keeps that page true.</summary>
public sealed class EarningTests : IDisposable
{
    /// <summary>
    /// Missions multiplies the daily reward, and Tower is the key in Contents whose lock value is
    /// the level from which the Lamp Tower pays.
    /// </summary>
    private const int Missions = 3, Tower = 54;

    private static readonly string s_root = Path.Combine(AppContext.BaseDirectory, "../../../..");

    /// <summary>
    /// Their order is the order of the page's columns.
    /// </summary>
    private static readonly int[] s_levels = [10, 20, 30];

    /// <summary>Each way to earn, and how many minutes a run takes in play, ways and waiting included.</summary>
    private static readonly (string Name, double Minutes, Func<int, Pay> Run)[] s_ways =
    [
        ("Hunting", 1 / 17.0, static level => Best(level, isBoss: false)),
        ("Boss of a field", 5, static level => Best(level, isBoss: true)),
        ("Story quest", 6, static level => Quest(eQuestType.Main, level)),
        ("Side quest", 6, static level => Quest(eQuestType.Sub, level)),
        ("Missions of a day", 6, static level => Fixed(DailyMissionList.Array_.First(row => row.Min_Level <= level && level <= row.Max_Level).RewardID) * Missions),
        ("Dungeon", 2.5, static level => Dungeon(level, isRaid: false)),
        ("Raid", 6, static level => Dungeon(level, isRaid: true)),
        ("Lamp Tower", 7, static level => level < Contents.Map_[Tower].ContentsLockValue ? default
            : Fixed(RewardGroup.Array_[0].DropReward[Array.FindIndex(RewardGroup.Array_[0].MaxLV, most => level <= most)]) * Level.Array_.Sum(TimesOf)),
        ("Velmarch, a floor", 0.5, static level => Fixed(Floor.Array_.LastOrDefault(floor => floor.GroupLevel.Max() <= level)?.Repeat_Reward_ID ?? 0)),
        ("Errand", 1.5, static level => Fixed(DungeonPlayInfo.Array_.Where(row => row.NeedLevel <= level).MaxBy(static row => row.MonsterLevel)!.ClearReward[0])),
    ];

    public EarningTests() => Assert.True(GameTables.Load(Path.Combine(s_root, "artifacts/content"), "English"));

    public void Dispose() => TableFiles.Reset();

    [Fact]
    public void What_an_hour_brings_stands_beside_the_tables()
    {
        var page = File.ReadAllText(Path.Combine(s_root, "content/Tables/README.md"));
        // A run of 2.5 minutes fits 24 times into an hour, and hunting at 1/17 of a minute counts
        // 1020 times. A level at which a way pays nothing leaves an empty cell, two spaces between
        // the bars.
        var lines = s_ways.Select(static way => $"| {way.Name} | {string.Join(" | ", s_levels.Select(level => (way.Run(level) * (60 / way.Minutes)).ToString()))} |");
        Assert.All(lines, line => Assert.Contains(line, page));
    }

    /// <summary>
    /// An unknown id pays nothing. Types and values are paired by position, and costs other than
    /// gold are left out.
    /// </summary>
    private static Pay Fixed(int reward) => FixedReward.Map_.TryGetValue(reward, out var row)
        ? new Pay(row.EXP, row.CostType.Zip(row.CostValue).Where(static cost => cost.First == eCostType.Gold).Sum(static cost => cost.Second)) : default;

    /// <summary>How often a room of the tower pays its reward, on average.</summary>
    private static double TimesOf(Level room) =>
        room.RandomEntryID.Zip(room.RandomEntryRate).Sum(static entry => entry.Second * (RandomEntry.Map_.GetValueOrDefault(entry.First)?.RewardMultiply ?? 0)) / (double)room.RandomEntryRate.Sum();

    /// <summary>
    /// Takes the middle of each range, and 2.0 keeps the halves: 3 to 4 gives 3.5, not 3.
    /// </summary>
    private static Pay Dropped(int id) => Drop.Map_.TryGetValue(id, out var row)
        ? new Pay((row.EXPMin + row.EXPMax) / 2.0, row.CostType.Select((type, i) => type == eCostType.Gold ? (row.CostMin[i] + row.CostMax[i]) / 2.0 : 0).Sum()) : default;

    /// <summary>
    /// Takes the quest with the highest required level that is still open at this level. The table
    /// must have one, or the missing row throws.
    /// </summary>
    private static Pay Quest(eQuestType type, int level) => Fixed(QuestGroup.Array_.Where(row => row.QuestType == type && row.RequireLevel <= level).MaxBy(static row => row.RequireLevel)!.RewardID);

    /// <summary>
    /// DefaultIfEmpty matters because MaxBy throws on an empty sequence of structs; so a level
    /// without an open dungeon gives an empty Pay. The best is chosen by experience, and its gold
    /// comes along.
    /// </summary>
    private static Pay Dungeon(int level, bool isRaid) => (from dungeon in DungeonInfo.Array_
                                                           where !dungeon.IsStoryMode && dungeon.isDungeon != isRaid
                                                           from id in dungeon.LevelInfoID
                                                           where id > 0 && DungeonLevelInfo.Map_[id].MonsterLevel <= level
                                                           select Dropped(DungeonLevelInfo.Map_[id].DropID[0])).DefaultIfEmpty().MaxBy(static pay => pay.Experience);

    /// <summary>What the hardest field pays that somebody of a level can live in, and that is open all day.</summary>
    private static Pay Best(int level, bool isBoss) => (from field in ReferenceTable.Array_
                                                        where Zone.Map_[field.ZoneID].MonsterLevel <= level + 2 && !ZoneScheduler.Map_.ContainsKey(field.ZoneID)
                                                        from id in field.MonsterID
                                                        let monster = TBL.MonsterTable.Monster.Map_[id]
                                                        where monster.MonsterGrade == (isBoss ? eMonsterGradeType.BOSS : eMonsterGradeType.NORMAL)
                                                        select Dropped(monster.Drop_ID) * (isBoss && IsOfStory(monster.Monster_ID) ? 2 : 1)).MaxBy(static pay => pay.Experience);

    /// <summary>Such bosses are back after a minute, so that one meets them twice while others are met once.</summary>
    private static bool IsOfStory(int monster) => QuestTask.Array_.Any(task => task.TargetType == eQuestTargetType.Monster && task.TargetPos == monster);

    /// <summary>
    /// The default value means that nothing is earned, and ToString shows it as an empty text.
    /// </summary>
    private readonly record struct Pay(double Experience, double Gold)
    {
        public static Pay operator *(Pay pay, double times) => new(pay.Experience * times, pay.Gold * times);

        /// <summary>In thousands.</summary>
        public override string ToString() => this == default ? "" : string.Create(CultureInfo.InvariantCulture, $"{Experience / 1000:0} / {Gold / 1000:0}");
    }
}
