/*
 * Exercises the rules computed from a character's records together with the game tables: bag tabs,
 * automatic equipment, skill points, rewards, costumes, achievements, quests, zones, default looks
 * and purchase limits. The constructor prepares a level 10 Nimsa and hooks it, a fixed clock and a
 * popup recorder into the static RecordHost. Each test then sets the table rows it needs, fills
 * the record lists and compares the answer. Rows and RecordHost are shared static state, so the
 * class belongs to the "Tables" collection and must not run beside other classes that write them.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.AchievementTable;
using TBL.ClientOnlyTable;
using TBL.CostTable;
using TBL.Costume;
using TBL.EnumStat;
using TBL.Guardian;
using TBL.ItemTable;
using TBL.PlayerTable;
using TBL.RewardTable;
using TBL.WorldMap;
using ZozivuVIR;

namespace Protocol.Tests.Records;

[Collection("Tables")]
public class CharacterRulesTests
{
    /// <summary>
    /// A fixed moment lets the date tests stand exactly on a border and one tick beside it.
    /// </summary>
    private static readonly DateTime s_now = new(2024, 3, 10, 12, 0, 0);

    private readonly PCTables _player = PCTables.Create();
    /// <summary>
    /// Collects the ids of the popups a rule opens, so a test can check the reason for a refusal
    /// and not just the refusal.
    /// </summary>
    private readonly List<int> _popups = [];

    /// <summary>
    /// Runs before each test, as xUnit creates a new instance per case; class and level set here
    /// decide the class and level limits in the tests below.
    /// </summary>
    public CharacterRulesTests()
    {
        (_player.character.class_type, _player.character.level) = (eCharacterClassType.Nimsa, 10);
        RecordHost.Player = _player;
        RecordHost.Now = () => s_now;
        RecordHost.OpenMessagePopup = _popups.Add;
    }

    [Fact]
    public void Tabs_show_the_types_that_have_a_place_in_them()
    {
        Rows.Set<Item>("ID=1 InventoryType=Weapon", "ID=2 InventoryType=Ring", "ID=3 InventoryType=Rune", "ID=4 InventoryType=Gem",
            "ID=5 InventoryType=Potion Tradeable=1");
        // Ring is mapped to no tab and Rune has no row at all. The two differ: asking for None
        // returns the ring but not the rune, and EquipAll returns neither.
        Rows.Set<InventorySortType>("ItemInvenType=Weapon SubCategory=Weapon", "ItemInvenType=Ring SubCategory=None",
            "ItemInvenType=Gem SubCategory=Gem", "ItemInvenType=Potion SubCategory=Consumable");
        _player.inventory.AddRange(Enumerable.Range(1, 3).Select(id => new t_equip_item { item_id = id }));
        _player.consume_inventory.AddRange(Enumerable.Range(4, 2).Select(id => new t_consume_item { item_id = id }));

        Assert.Equal([1], Ids(_player.GetInvenItemList(eInvenTabType.EquipAll)));
        Assert.Equal([2], Ids(_player.GetInvenItemList(eInvenTabType.None)));
        Assert.Equal([5], Ids(_player.GetConsumeItemList(eInvenTabType.ConsumeAll)));
        // The gem has a tab of its own, so ConsumeAll above leaves it out.
        Assert.Equal([4], Ids(_player.GetConsumeItemList(eInvenTabType.Gem)));
        // Asking by item type goes past the tabs, so the rune without a tab row is found here.
        Assert.Equal([1, 3], Ids(_player.GetInvenItemList([eInvenItemType.Weapon, eInvenItemType.Rune])));
        // Gem 4 matches the type but its row lacks Tradeable, so only the potion is left.
        Assert.Equal([5], Ids(_player.GetConsumeTradableItemList([eInvenItemType.Gem, eInvenItemType.Potion])));

        // The overload with a list appends to it: the empty item already there, with id 0, stays
        // in front.
        List<t_equip_item> list = [new()];
        _player.GetInvenItemList(list, [eInvenItemType.Ring]);
        Assert.Equal([0, 2], Ids(list));

        static IEnumerable<int> Ids(IEnumerable<t_item> items) => items.Select(item => item.item_id.Value);
    }

    [Fact]
    public void An_item_is_found_among_the_worn_ones_first_and_never_without_a_uid()
    {
        // An item with uid 0 really lies in the bag, so the null below shows that 0 is refused and
        // not merely missing.
        _player.inventory.AddRange([new() { item_uid = 0 }, new() { item_uid = 7 }, new() { item_uid = 8 }]);
        _player.equipment.Add(new() { item_uid = 7 });
        Assert.Same(_player.equipment[0], _player.FindEquipItem(7));
        Assert.Same(_player.inventory[2], _player.FindEquipItem(8));
        Assert.Null(_player.FindEquipItem(0));
    }

    [Fact]
    public void Automatic_equipment_takes_what_is_stronger_and_can_be_worn()
    {
        // With a ratio of 1 the battle power of an item equals its attack power, which keeps the
        // comparisons below easy to follow.
        Rows.Set<Info>("Type=AttackPower BattlePowerCoefficientRatio=1");
        Rows.Set<SetItem>();
        Rows.Set<EquipItem>("ID=1 EquipSlot=Weapon AttackPower=10", "ID=2 EquipSlot=Weapon AttackPower=20",
            "ID=3 EquipSlot=Weapon AttackPower=30 RequireLv=11",
            "ID=4 EquipSlot=Weapon AttackPower=40 EquipClassType=Kesso",
            "ID=5 EquipSlot=Charm AttackPower=1 EquipClassType=Nimsa RequireLv=10", "ID=6 EquipSlot=Armor AttackPower=5");
        _player.equipment.AddRange([Item(6), Item(1)]);

        // A second copy of the worn weapon is only as strong, so nothing changes: the result is
        // false and the worn uids are still handed out.
        _player.inventory.Add(new() { item_id = 1, item_uid = 9 });
        Assert.False(_player.CanAutoEquip(out var chosen));
        // Armor 6 was worn first, yet the weapon leads: the uids do not follow the order of the
        // equipment list.
        Assert.Equal([1, 6], chosen.Select(uid => uid.Value));

        // Weapon 2 beats 1 by 20 to 10, and charm 5 fills an empty slot with its level limit met
        // exactly. Weapons 3 and 4 are stronger but need level 11 or another class.
        _player.inventory.AddRange([Item(2), Item(3), Item(4), Item(5)]);
        Assert.True(_player.CanAutoEquip(out chosen));
        Assert.Equal([2, 6, 5], chosen.Select(uid => uid.Value));

        static t_equip_item Item(int id) => new() { item_id = id, item_uid = (ulong)id };
    }

    [Fact]
    public void Skill_points_come_from_the_levels_of_the_class_and_never_fall_below_zero()
    {
        Rows.Set<TBL.PlayerLevelTable.Character>("index=1 ClassType=Nimsa Level=1 LevelUpRewardSkillPoint=3",
            "index=2 ClassType=Nimsa Level=10 LevelUpRewardSkillPoint=4", "index=3 ClassType=Nimsa Level=11 LevelUpRewardSkillPoint=100",
            "index=4 ClassType=Kesso Level=1 LevelUpRewardSkillPoint=100");
        (_player.skillPoint.etc_point, _player.skillPoint.use_point, _player.skillPoint.etc_use_point) = (5, 6, 1);
        // Total: 3 + 4 from the Nimsa rows up to level 10, plus 5 etc points, is 12. Remaining: 12
        // - 6 - 1 = 5. The level 11 and Kesso rows would show up as an extra 100.
        Assert.Equal((12, 5), (_player.GetTotalSkillPoint(), _player.GetRemainSkillPoint()));

        _player.cost.Add(new() { type = eCostType.Gold, value = 100 });
        // The first call meets level, points and gold exactly; each of the others exceeds one of
        // them by one.
        Assert.Equal((true, false, false, false),
            (_player.IsAvailableLearnSkill(10, 5, 100), _player.IsAvailableLearnSkill(11, 5, 100),
            _player.IsAvailableLearnSkill(10, 6, 100), _player.IsAvailableLearnSkill(10, 5, 101)));
        // 12 - 100 - 1 would be -89, which is reported as 0.
        _player.skillPoint.use_point = 100;
        Assert.Equal(0, _player.GetRemainSkillPoint());
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 4300020)] // More gold than a balance can hold.
    [InlineData(3, 2000280)] // Only one place left in the bag.
    [InlineData(4, 6000280)]
    [InlineData(5, 4300020)] // Nothing fits: the goods are told first.
    [InlineData(6, 0)] // Costumes take no place.
    [InlineData(404, 0)]
    public void A_reward_needs_room_for_all_that_it_gives(int reward, int popup)
    {
        // The character holds 10 gold, so reward 2 would reach 2147483657, beyond both this
        // maximum and the range of an int. Cash has no row here, and reward 5 is refused for it
        // even with a value of 1.
        Rows.Set<Cost>("CostType=Gold MaxCount=2147483647");
        Rows.Set<TBL.ItemTable.Costume>("ID=80 ClassItemGroupID=8");
        // With one expansion the bag has 3 places. Equipment and consumables share them, and one
        // of each is held, so one place is left.
        Rows.Set<InventoryExpand>("AddCount=0 InventoryCount=1", "AddCount=1 InventoryCount=3");
        // The single guardian place is taken by the guardian added below, so reward 4 cannot fit.
        Rows.Set<GuardianInventory>("AddCount=0 InventoryCount=1");
        // Reward 3 needs two places, one for the item and one for class group 9. Reward 6 names
        // costume 80 three times and group 8, to which that costume belongs, and needs none.
        // Entries of None or 0, as in reward 1, count for nothing.
        Rows.Set<FixedReward>("ID=1 CostType=Gold|None CostValue=1|0 ItemID=1|0", "ID=2 CostType=Gold CostValue=2147483647",
            "ID=3 ItemID=1 ClassItemGroupID=9",
            "ID=4 GuardianID=1", "ID=5 CostType=Cash CostValue=1 ItemID=1|2 GuardianID=1", "ID=6 ItemID=80|80|80 ClassItemGroupID=8");
        _player.character.inventory_expansion_count = 1;
        _player.cost.Add(new() { type = eCostType.Gold, value = 10 });
        _player.inventory.Add(new());
        _player.consume_inventory.Add(new());
        _player.guardianList.Add(new());

        Assert.Equal(popup == 0, _player.CanReceiveReward(reward));
        // A refusal opens exactly one popup, even for reward 5, where cash, bag and guardian
        // places all fall short. Reward 404 has no row and passes silently.
        Assert.Equal(popup == 0 ? [] : [popup], _popups);
    }

    [Fact]
    public void A_costume_is_drawn_for_free_once_the_wait_is_over_and_something_is_on_offer()
    {
        Rows.Set<CostumeGatchaBasicInfo>("InstantPurchaseID=1 FreeGatchaRefreshTime=1.00:00:00");
        // The weapon offer ends at this very moment and still counts, so the end is inclusive. The
        // back piece is closed to Nimsa, and the clothes go on sale a day later.
        Rows.Set<CostumeGatcha>("GatchaID=1 CostumeCategory=Weapon SellPeriodStartDate=2024-03-01 SellPeriodEndDate=2024-03-10T12:00:00",
            "GatchaID=2 CostumeCategory=Back SellPeriodStartDate=2024-03-01 SellPeriodEndDate=2024-04-01 NonApplyClassType=Nimsa",
            "GatchaID=3 CostumeCategory=Clothes SellPeriodStartDate=2024-03-11 SellPeriodEndDate=2024-04-01");
        _player.character.last_free_costume_gacha_date = s_now.AddDays(-1);
        eWearingCostumeType[] kinds = [eWearingCostumeType.None, eWearingCostumeType.Weapon, eWearingCostumeType.Clothes,
            eWearingCostumeType.Back];
        // None asks for any category, and the weapon alone is enough to answer yes.
        Assert.Equal([true, true, false, false], kinds.Select(_player.CanFreeCostumeGacha));
        // One tick less than the full day has passed, so even the category on offer is refused.
        _player.character.last_free_costume_gacha_date = s_now.AddDays(-1).AddTicks(1);
        Assert.False(_player.CanFreeCostumeGacha(eWearingCostumeType.None));
    }

    [Theory]
    [InlineData("MaterialID=1|2 Quantity=5|1", true)]
    [InlineData("MaterialID=1|2 Quantity=6|1", false)]
    [InlineData("NonApplyClassType=Nimsa", false)]
    [InlineData("IsClassItemGroup=1 CostumeID=8", true)]
    [InlineData("IsClassItemGroup=1 CostumeID=9", false)]
    public void Making_a_costume_takes_materials_and_a_class_that_can_wear_it(string recipe, bool canMake)
    {
        Rows.Set<TBL.ItemTable.Costume>("ID=80 ClassItemGroupID=8 EquipClassType=Nimsa", "ID=81 ClassItemGroupID=9 EquipClassType=Kesso");
        // Material 1 lies in two stacks of 2 and 3 that are added up: a need of 5 is met, a need
        // of 6 is not.
        _player.consume_inventory.AddRange([new() { item_id = 1, count = 2 }, new() { item_id = 2, count = 1 },
            new() { item_id = 1, count = 3 }]);
        // With IsClassItemGroup set, CostumeID is matched against the group and not the costume
        // id: 8 leads to costume 80 for Nimsa, 9 to costume 81 for Kesso.
        Assert.Equal(canMake, _player.CanMakeCostume(Rows.One<CostumeMake>(recipe)));
    }

    [Fact]
    public void Only_finished_achievements_without_their_reward_count()
    {
        Rows.Set<Achievement>("AchievementID=1 IsAllClear=1", "AchievementID=2 IsAllClear=0");
        // None of these count: the reward is already taken, it is unfinished, its row has
        // IsAllClear=0, or it has no row.
        _player.achievement.AddRange([new() { achievement_id = 1, is_completed = true, is_reward = true }, new() { achievement_id = 1 },
            new() { achievement_id = 2, is_completed = true }, new() { achievement_id = 3, is_completed = true }]);
        Assert.False(_player.IsRewardsAchievement());
        _player.achievement.Add(new() { achievement_id = 1, is_completed = true });
        Assert.Equal((true, 1), (_player.IsRewardsAchievement(), _player.GetRemainAchievementRewardCount()));
    }

    [Fact]
    public void A_quest_is_done_when_it_is_completed_or_in_any_block()
    {
        _player.quest.AddRange([new() { id = 1 }, new() { id = 2, completed = true }]);
        // Quest 7 stands in the second block, so a search of the first block alone would miss it.
        _player.quest_clear.AddRange([new() { quest_id = [5, 6] }, new() { quest_id = [7] }]);
        Assert.Equal([false, true, false, true], new[] { 1, 2, 3, 7 }.Select(_player.ClearQuest));
    }

    [Fact]
    public void Zones_open_with_their_quests_and_stand_by_priority()
    {
        Rows.Set<Zone>("ZoneID=1 ChapterID=1 Priority=2 ClearQuestID=7", "ZoneID=2 ChapterID=1 Priority=1 ClearQuestID=8",
            "ZoneID=3 ChapterID=1 Priority=2", "ZoneID=4 ChapterID=2");
        // Quest 7 is in a clear block and opens zone 1; quest 8 is held but unfinished, so zone 2
        // stays shut. Zone 3 asks for no quest and is open, while zone 404 has no row and is
        // closed.
        _player.quest_clear.Add(new() { quest_id = [7] });
        _player.quest.Add(new() { id = 8 });
        Assert.Equal([true, false, true, false], new[] { 1, 2, 3, 404 }.Select(zone => SharedProcess.IsOpenZone(_player, zone)));
        // Priority 1 puts zone 2 first, then zones 1 and 3 follow; zone 4 is left out as it
        // belongs to chapter 2.
        Assert.Equal([false, true, true], SharedProcess.ChapterOpenZone(_player, 1));
    }

    [Fact]
    public void A_new_character_looks_like_the_first_choices_of_its_class()
    {
        Rows.Set<Customizing>("index=1 ClassType=Kesso PartType=Hair", "index=2 ClassType=Nimsa PartType=Hair",
            "index=3 ClassType=Nimsa PartType=Hair");
        Rows.Set<CustomizingColor>("index=4 ClassType=Nimsa ColorType=Skin", "index=5 ClassType=Kesso ColorType=Hair");
        Rows.Set<CustomizingScale>("index=1 ClassType=Nimsa");
        // Nimsa has no row for hair color, so the 9 set here must survive; hair takes index 2, the
        // first of its two rows.
        var looks = new t_customizing { hair_color = 9 };
        SharedProcess.SetDefaultCustomizing(looks, eCharacterClassType.Nimsa);
        Assert.Equal((2, 9, 4, 1f, 1f), (looks.hair, looks.hair_color, looks.skin_color, looks.scale_x, looks.scale_y));
        Assert.All(looks.head_blend_shape_weight, weight => Assert.Equal(50, weight));
    }

    /// <summary>
    /// Begin and end are ticks relative to the last purchase. A period that touches it with either
    /// border counts it; one that starts a tick later or ends a tick earlier gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 4)]
    [InlineData(-1, 0, 4)]
    [InlineData(0, 1, 4)]
    [InlineData(1, 2, 0)]
    [InlineData(-2, -1, 0)]
    public void Purchases_count_in_the_period_of_the_last_one(int begin, int end, int count)
    {
        _player.purchase_limit.Add(new() { category = eCashShopCategoryType.CostShop, shop_id = 3, count = 4, update_date = s_now });
        var account = new DB.game.pc.shared.PCSharedTables();
        account.purchase_limit.Add(new() { category = eCashShopCategoryType.CostShop, shop_id = 3, count = 4, update_date = s_now });
        Assert.Equal(count, _player.GetValidPurchaseLimitCount(eCashShopCategoryType.CostShop, 3, s_now.AddTicks(begin),
            s_now.AddTicks(end)));
        // The account's shared tables follow the same period rule as the character's.
        Assert.Equal(count, account.GetValidPurchaseLimitCount(eCashShopCategoryType.CostShop, 3, s_now.AddTicks(begin),
            s_now.AddTicks(end)));
        // Without a period the stored count is returned as it is, and a category with no record
        // gives 0.
        Assert.Equal((4, 0), (account.GetPurchaseLimitCount(eCashShopCategoryType.CostShop, 3),
            _player.GetPurchaseLimitCount(eCashShopCategoryType.GachaShop, 3)));
    }
}
