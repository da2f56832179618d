/*
 * Checks the values that player records derive from table rows: quest tasks, dungeon entries,
 * guardian experience, VIP benefits, supply expiry and collection rewards. A test first fills the
 * tables through Rows.Set, and where needed the hooks on TableHost and RecordHost, then builds a
 * record and reads its computed members. Rows are looked up by the record's ids, so several tests
 * leave a row out on purpose to reach the fallback values. Tables and hooks are static and outlive
 * a test, which is why the rows have to be set before the record is read.
 */
using DB;
using DB.game;
using Maths;
using Protocol.Tests.Tables;
using TBL;
using TBL.Guardian;
using TBL.ItemDictionary;
using TBL.Quest;
using TBL.Shop;
using TBL.VIP;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Protocol.Tests.Records;

/// <summary>
/// xUnit runs the classes of one collection one after another. Without this, another class could
/// replace the static tables in the middle of a test.
/// </summary>
[Collection("Tables")]
public class ProgressRulesTests
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so the list starts empty and holds just the
    /// warnings of that case.
    /// </summary>
    private readonly List<string> _warnings = [];

    public ProgressRulesTests() => TableHost.Warn = _warnings.Add;

    [Fact]
    public void A_quest_shows_its_current_task_or_else_the_last_one_found()
    {
        // Tasks 13 and 21 are named here but get no QuestTask row; the fallback and the warnings
        // below depend on that.
        Rows.Set<QuestGroup>("QuestID=1 TaskID=11|12|13", "QuestID=2 TaskID=21");
        Rows.Set<QuestTask>("TaskID=11 ObjectiveQuantity=3", "TaskID=12 ObjectiveQuantity=5");
        var quest = new t_quest { id = 1, quantity = 4 };
        Assert.Equal((11, true), (quest.tbl_questTask?.TaskID, quest.IsTaskComplete));
        quest.task_index = 1;
        Assert.Equal((5, false), (quest.MaxQuantity, quest.IsTaskComplete));
        // Index 2 points at task 13, which has no row. Task 12 stays the answer, and no warning is
        // given.
        quest.task_index = 2;
        Assert.Equal(12, quest.tbl_questTask?.TaskID);
        Assert.Empty(_warnings);

        // Index 1 lies past the single task of quest 2. The quantity 0 equals the maximum 0, yet a
        // quest without a task must not count as complete.
        quest = new t_quest { id = 2, task_index = 1 };
        Assert.Equal((null, 0, false), (quest.tbl_questTask, quest.MaxQuantity, quest.IsTaskComplete));
        Assert.Empty(_warnings);
        (quest.task_index, _) = (0, quest.tbl_questTask);
        // The assignment above reads tbl_questTask before it stores index 0, so these two reads
        // are the first to look for task 21. Together they may warn once.
        _ = (quest.tbl_questTask, quest.tbl_questTask);
        quest.id = 3;
        Assert.Null(quest.tbl_quest);
        Assert.Equal(["quest_id:2 TaskID:21 TBL.Quest.QuestTask not exist", "quest_id:3 TBL.Quest.QuestGroup not exist"], _warnings);
    }

    [Fact]
    public void A_person_talks_about_one_quest_after_the_other()
    {
        const string Talk = "TargetType=Npc TargetID=7 ObjectiveType=NPC_Conversation ObjectiveQuantity=1";
        Rows.Set<QuestGroup>("QuestID=1 TaskID=11 QuestType=Sub", "QuestID=2 TaskID=12 QuestType=Sub", "QuestID=3 TaskID=13 QuestType=Main", "QuestID=4 TaskID=14 QuestType=Main");
        // Quest 4 shares the number 7, but as a monster. It must be passed over although it is a
        // Main quest.
        Rows.Set<QuestTask>($"TaskID=11 {Talk}", $"TaskID=12 {Talk}", $"TaskID=13 {Talk}", "TaskID=14 TargetType=Monster TargetID=7 ObjectiveQuantity=1");
        var tables = PCTables.Create();
        // The order of adding differs from the expected 3, 1, 2: the Main quest comes first, then
        // the Sub quests by ascending id.
        foreach (var id in (int[])[4, 2, 1, 3]) tables.quest.Add(new t_quest { id = id });
        foreach (var expected in (int[])[3, 1, 2])
        {
            var quest = tables.FindQuestOf(7);
            Assert.Equal(expected, quest?.id);
            // Quantity 1 reaches ObjectiveQuantity=1 and completes the task, so the next search
            // moves on to another quest.
            quest!.quantity = 1;
        }
        Assert.Null(tables.FindQuestOf(7));
    }

    /// <summary>
    /// The level is an index into both arrays. Index 1 gives 7 while its reset is a second ahead
    /// and 0 once it is a second past; 2 and -1 lie outside the arrays and give 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 7)]
    [InlineData(1, -1, 0)]
    [InlineData(2, 1, 0)]
    [InlineData(-1, 1, 0)]
    public void Entries_into_a_dungeon_count_until_their_reset(int level, int seconds, short count)
    {
        var now = new DateTime(2024, 1, 1);
        RecordHost.Now = () => now;
        var dungeon = new t_dungeon { entry_count = [3, 7], reset_date = [default, now.AddSeconds(seconds)] };
        Assert.Equal(count, dungeon.GetValidEntryCount(level));
    }

    [Fact]
    public void A_guardian_follows_its_rows()
    {
        Rows.Set<Guardian>("ID=1 GrowthTypeID=100 MaxLevel=5 Tradeable=1 GuardianGrade=Rare Name=9");
        // The growth row is found by GrowthTypeID plus level: 100 + 4 = 104, so 40 + 3 = 43
        // experience. Row 4 would catch a lookup by level alone.
        Rows.Set<BaseGrowth>("ID=4 MinExp=999", "ID=104 MinExp=40", "ID=105 MinExp=50");
        TableHost.Text = Rows.ShowText;
        var guardian = new t_guardian { id = 1, level = 4, exp = 3 };
        Assert.Equal((43, false, "#9", true), (guardian.accumulatedExp, guardian.IsMaxLevel, guardian.GetName(), guardian.tradeable));
        guardian.level = 5;
        Assert.Equal((53, true), (guardian.accumulatedExp, guardian.IsMaxLevel));

        // Guardian 2 has no row, so names are empty, the colour is white and no level counts as
        // the highest.
        guardian = new t_guardian { id = 2, level = 4 };
        Assert.Equal(("", "", Color.White, false, eGuardianGradeType.None),
            (guardian.GetName(), guardian.GetIconName(), guardian.nameColor, guardian.tradeable, guardian.grade));
        Assert.Equal((0, false), (guardian.accumulatedExp, guardian.IsMaxLevel));
    }

    /// <summary>
    /// Either a level above 1 or a single passive level above 0 is enough.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(1, 1, true)]
    [InlineData(2, 0, true)]
    public void A_guardian_is_important_once_it_was_raised(byte level, byte passive, bool isImportant) =>
        Assert.Equal(isImportant, new t_guardian { level = level, passive_level = [0, passive] }.IsImportant);

    [Fact]
    public void Benefits_belong_to_the_level_and_cost_nothing_without_one()
    {
        Rows.Set<VIPInfo>("VIPLevel=2 EnchantRequireGoldRatio=0.9 RaidEntryCount=2",
            "VIPLevel=3 EnchantRequireGoldRatio=0.8 RaidEntryCount=3");
        var vip = new t_vip_info { level = 2 };
        Assert.Equal((0.9f, 2), (vip.EnchantRequireGoldRatio, vip.RaidEntryCount));
        // UPDATE_INCREASE adds the levels, 2 + 1 = 3, and the benefits must then come from the row
        // of level 3.
        vip.AffectedTables(new t_vip_info { eflag = UPDATE_INCREASE, level = 1 });
        Assert.Equal((0.8f, 3), (vip.EnchantRequireGoldRatio, vip.RaidEntryCount));
        // Level 9 has no row: ratios fall back to the neutral 1, added values and counts to 0.
        vip.level = 9;
        Assert.Equal((1f, 1f, 0f, 0, 0),
            (vip.EnchantRequireGoldRatio, vip.ItemMakeRequireGoldRatio, vip.EnchantSuccessRateAddValue, vip.ShopMileageMax,
            vip.RaidEntryCount));
    }

    /// <summary>
    /// Thirty days from March 1 make March 31 the first expired day. A day before the purchase
    /// counts as expired too, and so does midnight of the same day when the purchase was at 10:00.
    /// </summary>
    [Theory]
    [InlineData("2024-03-01", "2024-03-01", false)]
    [InlineData("2024-03-01", "2024-03-30", false)]
    [InlineData("2024-03-01", "2024-03-31", true)]
    [InlineData("2024-03-01", "2024-02-28", true)]
    [InlineData("2024-03-01T10:00:00", "2024-03-01", true)]
    public void A_supply_lasts_for_its_days(string bought, string today, bool isExpired)
    {
        Rows.Set<MonthlyAmountShop>("MonthlyAmountShopID=1 RewardPeriod=30");
        var supply = new t_monthly_amount { monthly_amount_shop_id = 1, purchase_date = DateTime.Parse(bought) };
        Assert.Equal(isExpired, supply.IsExpired(DateTime.Parse(today)));
        supply.monthly_amount_shop_id = 2;
        Assert.Equal((null, true), (supply.expireDate, supply.IsExpired(DateTime.Parse(today))));
    }

    [Theory]
    [InlineData(1, "10000", "00000", false, true)]
    [InlineData(1, "11000", "11000", false, true)]
    [InlineData(1, "11000", "11000", true, false)]
    [InlineData(1, "10000", "10000", false, false)]
    [InlineData(2, "10000", "00000", false, false)] // Not for the player's class.
    [InlineData(3, "10000", "00000", false, true)] // Unknown: only the items speak.
    [InlineData(3, "00000", "00000", false, false)]
    public void A_collection_has_a_reward_for_each_item_and_one_for_all(int id, string collected, string rewarded, bool isTaken,
        bool hasReward)
    {
        // Both rows list two items, and id 3 has no row. With both items collected and rewarded,
        // the reward for the whole set remains until is_reward is set.
        Rows.Set<ItemDictionary>("ID=1 CollectItemID=5|6", "ID=2 CollectItemID=5|6 NonApplyClassType=Ashvel");
        // The class restriction is checked against this global player, so it must exist before
        // isGetRewards is read.
        RecordHost.Player = PCTables.Create();
        RecordHost.Player.character.class_type = eCharacterClassType.Ashvel;
        var entry = new t_item_dictionary { id = id, item_clear = Flags(collected), item_reward = Flags(rewarded), is_reward = isTaken };
        Assert.Equal(hasReward, entry.isGetRewards);

        static bool[] Flags(string text) => [.. text.Select(digit => digit == '1')];
    }
}
