/*
 * Checks the shipped tables against each other and against the level files, without a service. The
 * constructor loads the tables into static maps, which all tests read, and Dispose resets them;
 * this relies on the assembly's tests not running in parallel. Each test walks whole tables, so a
 * row added to the content is checked without a change here.
 */
using DB.game;
using LevelDesign;
using MultiGame;
using TBL;
using TBL.BossDictionary;
using TBL.DungeonTable;
using TBL.ItemDictionary;
using TBL.ItemEnchantEffect;
using TBL.ItemTable;
using TBL.MonsterLevelTable;
using TBL.PathInfoTable;
using TBL.RewardTable;
using TBL.WorldMap;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Service.Tests;

/// <summary>The books know everything that there is.</summary>
public sealed class ShippedBookTests : IDisposable
{
    /// <summary>
    /// An enchant level counts as seen when at least one of these rises.
    /// </summary>
    private static readonly eStatType[] s_whole = [eStatType.AttackPower, eStatType.DefensePower, eStatType.Max_Hp];
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    public ShippedBookTests() => Assert.True(GameTables.Load(s_content, "English"));

    public void Dispose() => TableFiles.Reset();

    [Fact]
    public void Every_thing_stands_in_one_collection_of_whoever_can_have_it()
    {
        foreach (var type in Enum.GetValues<eCharacterClassType>())
        {
            // None stands for things that everybody can wear, and a class without equipment of its
            // own has nothing to collect.
            if (type is eCharacterClassType.None || !Array.Exists(EquipItem.Array_, row => row.EquipClassType == type)) continue;
            // One entry for each place of each collection open to the class, with the item that
            // the place holds for that class.
            var collected = ItemDictionary.Array_.Where(row => row.IsFor(type)).SelectMany(row => Enumerable.Range(0, row.CollectItemID.Length).Select(place => row.ItemAt(place, type))).ToArray();
            // The class is taken from the equipment table, or else from the costume table; an item
            // in neither gets the enum's default value.
            var owned = Item.Array_.Where(item => IsFor(EquipItem.Map_.GetValueOrDefault(item.ID)?.EquipClassType ?? Costume.Map_.GetValueOrDefault(item.ID)?.EquipClassType ?? default, type)).Select(static item => item.ID);
            // Sorted lists with their duplicates are compared, so an item that is missing fails
            // the test, and so does one that stands in two collections.
            Assert.Equal(owned.Order(), collected.Order());
        }

        static bool IsFor(eCharacterClassType worn, eCharacterClassType type) => worn == type || worn == eCharacterClassType.None;
    }

    [Fact]
    public void Every_weapon_shows_how_far_it_is_enchanted_and_what_it_does_on_critical_hits() =>
        Assert.All(EquipItem.Array_.Where(static row => row.EquipSlot == eWearingEquipmentType.Weapon), static weapon =>
        {
            Assert.NotEmpty(ItemEnchantEffect.FindPath(weapon.ID, enchantLevel: 7));
            Assert.NotEmpty(ItemCriticalEffectArousing.Map_[weapon.ID].CriticalArousingFX);
        });

    [Fact]
    public void Each_level_of_enchant_is_seen_in_the_numbers() => Assert.All(EquipItem.Array_, static row =>
    {
        var piece = new t_equip_item { item_id = row.ID };
        // Compares each level with the one before, in whole numbers: a rise from 10.2 to 10.9 does
        // not count, one from 10.9 to 11.1 does.
        for (var level = 1; level <= piece.tblItemEnchantGroup!.MaxEnchantLevel; level++)
            Assert.Contains(s_whole, type => MathF.Floor(piece.CalculateStatValue(level, type)) > MathF.Floor(piece.CalculateStatValue(level - 1, type)));
    });

    [Fact]
    public void Collections_pay_for_each_thing_and_for_the_whole() => Assert.All(ItemDictionary.Array_, static row =>
    {
        Assert.InRange(row.CollectItemID.Length, 1, ItemDictionary.CollectItemID_Length);
        // The three arrays run in parallel, one entry for each place, so their lengths must agree.
        Assert.Equal((row.CollectItemID.Length, row.CollectItemID.Length), (row.IsCollectClassGroupItem.Length, row.ObtainReward.Length));
        // The rewards of the places and that of the whole must each contain something for a
        // Varnoth.
        Assert.All([.. row.ObtainReward, row.RewardID], static id => Assert.NotEmpty(FixedReward.Map_[id].Parts(eCharacterClassType.Varnoth, Enum.GetValues<RewardKind>())));
        Assert.Contains(ItemDictionayTab.Array_, tab => (tab.MainType, tab.SubType) == (row.MainType, row.SubType));
    });

    [Fact]
    public void Whoever_is_great_has_a_page_at_each_difficulty_at_which_one_meets_it()
    {
        var levels = new Levels(s_content, "English");
        // Hunting fields count as normal. Dungeons outside the story give one place per level, and
        // those after the first are hard; a dungeon with two levels gives one normal and one hard
        // place. Raids are never hard, whatever their level.
        var places = Zone.Array_.Where(static zone => zone.WorldType == eWorldType.HuntingField).Select(static zone => (Scene: zone.ScenePathID, IsHard: false, IsRaid: false))
            .Concat(DungeonInfo.Array_.Where(static row => !row.IsStoryMode).SelectMany(static row => row.LevelInfoID.Select((level, mode) => (Scene: DungeonLevelInfo.Map_[level].ScenePathID, IsHard: row.isDungeon && mode > 0, IsRaid: !row.isDungeon))));
        foreach (var (scene, isHard, isRaid) in places)
        {
            // The "or" belongs to the pattern, so both classes are sought among monsters only.
            // Each one found needs kill steps at this difficulty, and must be a raid boss exactly
            // when the scene is a raid.
            var great = levels.Find(new Stage(scene, 1))!._objects.OfType<LDSpawnObject>().Where(static place => place._objectType == eObjectType.MONSTER && MonsterLevelOf(place) is eMonsterClassType.ELITE or eMonsterClassType.BOSS);
            // Raid and dungeon count apart, so they have bosses of their own.
            Assert.All(great, place => Assert.True(KillSteps.Of(place._tblID, isHard).Count > 0 && RaidBoss.Map_.ContainsKey(place._tblID) == isRaid, $"{place._tblID} in {AreaPath.Map_[scene].ScenePath}, hard: {isHard}"));
        }

        // Null for a monster without a type row, which then matches neither class.
        static eMonsterClassType? MonsterLevelOf(LDSpawnObject place) => MonsterType.Map_.GetValueOrDefault(MonsterRow.Map_[place._tblID].MonsterType_ID)?.MonsterClassType;
    }

    /// <summary>
    /// A dungeon boss brings two ladders of steps, normal and hard, a raid boss one.
    /// </summary>
    [Fact]
    public void Steps_grow_and_pay() => Assert.All(
        DungeonBoss.Array_.SelectMany(static boss => (KillSteps[])[boss.StepsOf(false), boss.StepsOf(true)]).Concat(RaidBoss.Array_.Select(static boss => boss.Steps)), static steps =>
        {
            Assert.Equal(steps.Kills.Length, steps.Rewards.Length);
            // Sorting and dropping duplicates must change nothing, so the kills grow strictly: 1,
            // 5, 10 would pass, 1, 5, 5 would not.
            Assert.Equal(steps.Kills.Order().Distinct(), steps.Kills);
            Assert.All(steps.Rewards, static id => Assert.True(FixedReward.Map_.ContainsKey(id), $"{id}"));
        });
}
