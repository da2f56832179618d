/*
 * Covers what an equipment item derives from its own columns and the table rows behind its id:
 * enchanting, option lines, gem sockets, stats, battle power and sort order. The constructor sets
 * one small group of tables for all tests, and the numbers expected below follow from those rows.
 * Many tests change an item after reading it, to show that rows and stats looked up earlier are
 * renewed. Rows, TableHost and RecordHost are static, hence the "Tables" collection.
 */
using DB;
using DB.game;
using DB.game.caching;
using Protocol.Tests.Core;
using Protocol.Tests.Tables;
using TBL;
using TBL.EnumStat;
using TBL.ItemEnchant;
using TBL.ItemGemSocket;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Protocol.Tests.Records;

[Collection("Tables")]
public class ItemRulesTests
{
    private const int Sword = 1, Ring = 2, Rune = 3, Gem = 70, KeptGem = 71;

    /// <summary>The rows of id 0 are placeholders, which no empty socket and no closed line may take for its own.</summary>
    public ItemRulesTests()
    {
        Rows.Set<Item>("ID=0 ItemLevel=1000", "ID=1 ItemGroupType=Equipment ItemLevel=30 Grade=4 Tradeable=1 IsSell=1 Name=11",
            "ID=2 ItemGroupType=Equipment ItemLevel=10 Grade=5", "ID=3 ItemGroupType=Equipment ItemLevel=50",
            "ID=70 ItemLevel=4 Tradeable=1", "ID=71 ItemLevel=6");
        // The sword has an enchant group, an option group and a set; the ring adds an enchant
        // reset; the rune has none of these, which makes it the case for items that cannot be
        // improved.
        Rows.Set<EquipItem>("ID=1 EquipSlot=Weapon AttackPower=100 ItemEnchantGroupID=9 LineOptionGroup=1 UseOptionChange=1 SetID=5",
            "ID=2 EquipSlot=Ring HP=20 EnchantResetCount=1 ItemEnchantGroupID=9 SetID=5", "ID=3 EquipSlot=Rune");
        Rows.Set<ItemEnchantGroup>("ID=9 ItemEnchantInfoID=1 EnchantCostGroupID=6 EnchantStatGroupID=7 EnchantStatApplyType=Add");
        Rows.Set<ItemEnchantInfo>("ID=1 MaxEnchantLv=3 MaxEnchantTryCount=10 ItemLevelCoefficient=1.5");
        Rows.Set<ItemEnchantStat>("ID=1 EnchantStatGroupID=7 EnchantLv=2 AttackPower=20");
        Rows.Set<ItemEnchantCost>("ID=1 EnchantCostGroupID=6 EnchantLv=1", "ID=2 EnchantCostGroupID=6 EnchantLv=2");
        Rows.Set<OpenExpInfo>("Grade=4 GiveBasicEXP=5 GiveEXPPercentage=0.5 OpenNeedEXP=100|200|300", "Grade=5 OpenNeedEXP=100");
        Rows.Set<GemInfo>("ID=0 StatType=AttackPower StatValue=1000", "ID=70 StatType=AttackPower|Max_Hp StatValue=10|1000");
        Rows.Set<OptionValue>("ID=0 OptionType=AttackPower LineValue=1000|1000|1000", "ID=8 OptionType=AttackPower LineValue=1|2|4");
        Rows.Set<SetItem>("SetID=5 SetCount=1|2 StatType=AttackPower|AttackPower StatValue=50|7.9");
        Rows.Set<Info>("Type=AttackPower BattlePowerCoefficientRatio=1.5", "Type=Max_Hp BattlePowerCoefficientRatio=0.1");
    }

    [Fact]
    public void An_item_without_a_row_answers_nothing_and_is_reported_once()
    {
        var warnings = new List<string>();
        // Warnings are collected before the first lookup; the many calls below meet the same
        // missing row but may report it just once.
        TableHost.Warn = warnings.Add;
        var item = new t_equip_item { item_id = 404 };
        Assert.Equal((0, false, "", 0f, 0), (item.GetID(), item.IsValidTbl(), item.GetDesc(), item.GetEquipItemLevel(), item.giveExp));
        Assert.Equal((false, false, false), (item.IsPossibleEnchant(), item.IsPossibleOpenOption(), item.IsPossibleOptionChange()));
        Assert.Single(warnings, "TBL.ItemTable.Item:404");
    }

    [Fact]
    public void Another_item_id_brings_the_rows_of_that_item()
    {
        // The first assert looks up the sword's rows, so the second shows that CopyFrom does not
        // leave them attached to the ring.
        var item = new t_equip_item { item_id = Sword };
        Assert.Equal((11, eWearingEquipmentType.Weapon, 4, 100),
            (item.GetName(), item.GetEquipSlot(), item.tblOpenExpInfo!.Grade, item.GetAttackPower()));
        item.CopyFrom(new t_equip_item { item_id = Ring });
        Assert.Equal((0, eWearingEquipmentType.Ring, 5, 0),
            (item.GetName(), item.GetEquipSlot(), item.tblOpenExpInfo!.Grade, item.GetAttackPower()));
    }

    /// <summary>
    /// The limits are level 3 and 10 tries. Level 3 refuses the ring although it has tries left,
    /// and the rune has no enchant group at all.
    /// </summary>
    [Theory]
    [InlineData(Sword, 0, 9, true)]
    [InlineData(Sword, 0, 10, false)] // No tries left.
    [InlineData(Ring, 0, 10, true)] // Its tries can be reset.
    [InlineData(Ring, 3, 0, false)]
    [InlineData(Rune, 0, 0, false)]
    public void An_enchant_needs_a_level_and_a_try_left(int id, short level, short tries, bool isPossible)
    {
        var item = new t_equip_item { item_id = id, enchant_level = level, enchant_count = tries };
        Assert.Equal(isPossible, item.IsPossibleEnchant());
    }

    [Fact]
    public void The_cost_follows_the_level()
    {
        var item = new t_equip_item { item_id = Sword };
        // The cost row is the one for the next level: level 0 reads row 1, level 1 reads row 2,
        // and level 2 finds no row for 3 and gives null. It must follow both a merged change and a
        // direct assignment.
        Assert.Equal(1, item.tblItemEnchantCost!.EnchantLv);
        item.AffectedTables(new t_equip_item { eflag = UPDATE_INCREASE, enchant_level = 1 });
        Assert.Equal(2, item.tblItemEnchantCost!.EnchantLv);
        item.enchant_level = 2;
        Assert.Null(item.tblItemEnchantCost);
    }

    /// <summary>
    /// Lines count up to the first 0, so 5, 0, 7 is one open line. Its cost of 100 plus the 50 in
    /// progress makes 150, and half of that plus the basic 5 gives 80. With three lines it is 50 +
    /// 100 + 200 + 300 = 650. Changing options needs all three open.
    /// </summary>
    [Theory]
    [InlineData(new[] { 5, 0, 7 }, 1, 150, false)]
    [InlineData(new[] { 5, 6, 7 }, 3, 650, true)]
    [InlineData(new[] { 0, 6, 7 }, 0, 50, false)]
    [InlineData(new int[0], 0, 50, false)]
    public void Option_lines_open_in_order(int[] options, int open, int accumulated, bool canChange)
    {
        var item = new t_equip_item { item_id = Sword, option_open_exp = 50, option_open_value_id = options };
        Assert.Equal((open, accumulated, accumulated / 2 + 5, canChange),
            (item.GetOpenOptionCount(), item.accumulatedExp, item.giveExp, item.IsPossibleOptionChange()));
        Assert.True(item.IsPossibleOpenOption());
    }

    [Fact]
    public void Sockets_tell_their_gems()
    {
        var item = new t_equip_item { item_id = Sword, gem_socket_item_id = [Gem, 0] };
        // Only the first socket gets a color, so the item has one socket although two gem ids are
        // stored. Index 1 is therefore no empty socket but no socket at all.
        item.gem_socket_type[0] = eItemGemColorType.Red;
        Assert.Equal((1, 1, false, false, false),
            (item.GetSocketCount(), item.GetEquipedGemCount(), item.IsEmptySocket(0), item.IsEmptySocket(1), item.IsEmptySocket(2)));
        // An index outside the sockets gives None or 0 and does not throw.
        Assert.Equal((eItemGemColorType.None, 0, false),
            (item.GetSocketColorType(-1), item.GetSocketGemItemId(5), item.HaveUnableTradeGem()));
        // Gem 71 has no Tradeable in its row and holds the item back from trade; gem 999 below has
        // no row and does not.
        item.gem_socket_item_id = [0, KeptGem];
        Assert.Equal((true, true), (item.IsEmptySocket(0), item.HaveUnableTradeGem()));
        item.gem_socket_item_id = [999];
        Assert.False(item.HaveUnableTradeGem());
    }

    [Fact]
    public void An_item_is_important_once_the_player_put_something_into_it()
    {
        Assert.False(new t_equip_item().IsImportant());
        // Each item carries a single change, so every condition must be enough by itself; ids are
        // found at any position between zeros.
        t_equip_item[] items = [new() { enchant_level = 1 }, new() { option_open_exp = 1 }, new() { option_open_value_id = [0, 9, 0] },
            new() { gem_socket_item_id = [0, Gem] }];
        Assert.All(items, item => Assert.True(item.IsImportant()));
    }

    /// <summary>Also for an item made by the client, which has no uid, and after a change of the options alone.</summary>
    [Fact]
    public void Stats_follow_enchant_gems_and_options()
    {
        var item = new t_equip_item { item_id = Sword };
        // Attack 100 at a ratio of 1.5 gives a battle power of 150.
        Assert.Equal((100f, 30f, 150f), Status());
        // Level 2 adds 20 attack, and 2 × 1.5 to the item level of 30.
        item.enchant_level = 2;
        Assert.Equal((120f, 33f, 180f), Status());
        // The gem adds 10 attack, its own item level of 4, and 1000 Max_Hp: 130 × 1.5 + 1000 × 0.1
        // = 295.
        item.gem_socket_item_id[1] = Gem;
        Assert.Equal((130f, 37f, 295f), Status());
        // The position picks the value: option 8 on the third line gives 4, not 1 or 2.
        item.option_open_value_id[2] = 8;
        Assert.Equal((134f, 37f, 301f), Status());
        // The rune has no attack and no enchant, so gem and option remain: 10 + 4 = 14 and 14 ×
        // 1.5 + 100 = 121. Its item level is 0 in spite of the 50 in its row.
        item.item_id = Rune;
        Assert.Equal((14f, 0f, 121f), Status());

        (float, float, float) Status() => (item.itemStatus.CalculateAttack, item.itemStatus.equipItemLevel, item.itemStatus.battlePower);
    }

    [Fact]
    public void Worn_equipment_averages_over_eight_parts_and_gets_the_bonus_of_its_sets_once()
    {
        t_equip_item sword = new() { item_id = Sword }, ring = new() { item_id = Ring };
        // (30 + 10 + 0) / 8 = 5: the divisor stays 8 however few parts are worn.
        Assert.Equal(5, SharedProcess.CalculateAvgEquipItemLevel([sword, ring, new t_equip_item { item_id = Rune }]));
        // One piece already reaches the first step of the set, 50 × 1.5 = 75; the empty place is
        // skipped.
        Assert.Equal(150 + 75, SharedProcess.CalculateBattlePower([sword, null]));
        // Two pieces reach both steps, each added once and not per item. The sum of 238.85 is cut
        // to 238 only at the end, so rounding the parts would risk another result.
        Assert.Equal((int)(150 + 2 + 75 + 1.5 * 7.9), SharedProcess.CalculateBattlePower([sword, ring]));
    }

    /// <summary>Named by uid: 1 and 5 are swords, the latter worn; 2 a ring; 3 a rune, which has no level; 4 a better sword.</summary>
    [Theory]
    [InlineData(true, false, new ulong[] { 4, 5, 1, 2, 3 })]
    [InlineData(false, false, new ulong[] { 3, 2, 5, 1, 4 })]
    [InlineData(false, true, new ulong[] { 5, 3, 2, 1, 4 })]
    public void Equipment_stands_by_its_level_and_at_last_by_its_uid(bool highFirst, bool wornFirst, ulong[] order)
    {
        RecordHost.Player = PCTables.Create();
        // Worn is decided by uid against the player's equipment, so this item needs no table id.
        RecordHost.Player.equipment.Add(new() { item_uid = 5 });
        List<t_equip_item> items = [Item(1, Sword), Item(2, Ring), Item(3, Rune), Item(4, Sword), Item(5, Sword)];
        // One enchant level lifts sword 4 to 31.5. It is set before the compare infos are
        // calculated, so that they include it.
        items[3].enchant_level = 1;
        ItemCompareUtility.CalculateItemCompareInfos(items);
        items.Sort(new EquipItemCompare { levelDescending = highFirst, equipitemOnlyFirstOrder = wornFirst });
        Assert.Equal(order, items.Select(item => item.item_uid.Value));

        // preCompare comes before the level rules. False sorts before true, so the ring ends up
        // last.
        items.Sort(new EquipItemCompare { preCompare = (a, b) => (a.item_uid == 2).CompareTo(b.item_uid == 2) });
        Assert.Equal(2UL, items[^1].item_uid.Value);

        static t_equip_item Item(ulong uid, int id) => new() { item_uid = uid, item_id = id };
    }

    [Fact]
    public void The_item_of_another_character_is_an_item_like_any_other()
    {
        var set = PCTables.Create();
        // The derived row type has to survive the wire and still find its table rows like a plain
        // item.
        set.equipment.Add(new t_equip_item_caching { eflag = TRANSPORT, item_id = Sword });
        var item = Assert.Single(Wire.Send(set).equipment);
        Assert.IsType<t_equip_item_caching>(item);
        Assert.Equal(100, item.GetAttackPower());
    }

    [Fact]
    public void Locked_equipment_is_not_for_sale()
    {
        // The sword's row allows the sale, so the lock alone makes the difference.
        var item = new t_equip_item { item_id = Sword };
        Assert.True(item.GetIsSell());
        item.is_lock = true;
        Assert.False(item.GetIsSell());
    }
}
