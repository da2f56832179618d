/*
 * Checks the rules behind the forge: enchanted stats and limits, opening option lines with
 * experience or stones, extraction times and effect paths. Rows.Set installs the tables that a
 * rule looks up, while Rows.One supplies the single row whose method is called. Missing rows, null
 * pieces and indexes outside an array must give 0, -1, false or empty text instead of an
 * exception. One test runs the main lookups together and demands that repeating them allocates
 * nothing.
 */
using DB.game;
using TBL.ItemEnchant;
using TBL.ItemEnchantEffect;
using TBL.ItemExtract;
using TBL.ItemOptionOpen;
using TBL.ItemTable;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class ForgeTablesTests : TablesTest
{
    private const eStatType Attack = eStatType.AttackPower, Critical = eStatType.Critical_Rate;

    /// <summary>
    /// AddRatio gives 100 + 100 × 0.1 = 110 and Add gives 100.1. A level without a row leaves the
    /// base value, which is rounded, as the critical rate shows. None gives 0 and not the base
    /// value, as does a stat that the piece has no column for.
    /// </summary>
    [Theory]
    [InlineData("AddRatio", 1, Attack, 110f)]
    [InlineData("AddRatio", 2, Attack, 100f)]
    [InlineData("Add", 1, Attack, 100.1f)]
    [InlineData("Add", 1, Critical, 12.34568f)]
    [InlineData("None", 1, Attack, 0f)]
    [InlineData("Add", 1, eStatType.AttackPower_Ratio, 0f)]
    [InlineData("Add", -1, Attack, 100f)]
    public void AnEnchantChangesAStat(string applied, int level, eStatType stat, float expected)
    {
        // Both rows fit group 5 and level 1. The first one has to win, so 0.1 is used and never 9.
        Rows.Set<ItemEnchantStat>("ID=1 EnchantStatGroupID=5 EnchantLv=1 AttackPower=0.1",
            "ID=2 EnchantStatGroupID=5 EnchantLv=1 AttackPower=9");
        var group = Rows.One<ItemEnchantGroup>($"EnchantStatGroupID=5 EnchantStatApplyType={applied}");
        var piece = Rows.One<EquipItem>("AttackPower=100 Critical=12.345678");
        Assert.Equal(expected, group.CalculateStatValue(piece, level, stat));
        Assert.Equal(0, group.CalculateStatValue(null, level, stat));
    }

    /// <summary>Both accessors read fourteen columns by hand: none may be mixed up or left out.</summary>
    [Fact]
    public void EveryEquipmentStatHasItsColumn()
    {
        // The order must follow the columns of the sheets from AttackPower on, because Cells pairs
        // columns and values by position.
        eStatType[] stats =
        [
            Attack, eStatType.DefensePower, Critical, eStatType.Max_Hp, eStatType.Normal_Monster_Add_Damage_Ratio,
            eStatType.Elite_Monster_Add_Damage_Ratio, eStatType.Boss_Monster_Add_Damage_Ratio, eStatType.PVPDamageIncreaseRate,
            eStatType.PVPDamageReductionRate, eStatType.Kill_Exp_Ratio, eStatType.Take_Damage_Ratio, eStatType.Fixed_Damage_Rate,
            eStatType.Fixed_Damage, eStatType.Fixed_Damage_Absorption,
        ];
        // The values 1 to 14 are all different, so two columns read in the wrong place cannot go
        // unnoticed.
        var values = Enumerable.Range(1, stats.Length).Select(value => (float)value).ToArray();
        string Cells(TBL.ISheet sheet) => string.Join(' ', sheet.Columns
            .SkipWhile(column => column.Name != "AttackPower").Take(stats.Length).Zip(values, (column, value) => $"{column.Name}={value}"));

        var piece = Rows.One<EquipItem>(Cells(EquipItem.Sheet_));
        var enchant = Rows.One<ItemEnchantStat>(Cells(ItemEnchantStat.Sheet_));
        Assert.Equal(values, stats.Select(piece.GetBaseStatValue));
        Assert.Equal(values, stats.Select(enchant.GetBaseStatValue));
        // Rows are classes, so this calls the method on null and expects 0.
        Assert.Equal(0, default(EquipItem).GetBaseStatValue(Attack));
    }

    [Fact]
    public void AGroupWithoutLimitsAllowsNothing()
    {
        Rows.Set<ItemEnchantInfo>("ID=3 MaxEnchantLv=12 MaxEnchantTryCount=7");
        var (known, unknown) = (Rows.One<ItemEnchantGroup>("ItemEnchantInfoID=3"), Rows.One<ItemEnchantGroup>("ItemEnchantInfoID=4"));
        Assert.Equal((12, 7, 0, 0), (known.MaxEnchantLevel, known.MaxEnchantTryCount, unknown.MaxEnchantLevel, unknown.MaxEnchantTryCount));
    }

    /// <summary>
    /// The three numbers are costs that add up: the second line needs 100 + 200 = 300, and all
    /// three need 600. More experience does not open a fourth.
    /// </summary>
    [Theory]
    [InlineData(99, 0)]
    [InlineData(100, 1)]
    [InlineData(300, 2)]
    [InlineData(900, 3)]
    public void ExperienceOpensLines(int exp, int lines)
    {
        var grade = Rows.One<OpenExpInfo>("OpenNeedEXP=100|200|300");
        Assert.Equal((600, lines), (grade.GetMaxExp(), grade.GetOptionCount(exp)));
    }

    /// <summary>
    /// The first 0 among the options marks the next line. With one line open, the second needs 100
    /// + 200 = 300 in total. Nothing opens when all lines are filled, when the array ends before a
    /// free one, or when it is null.
    /// </summary>
    [Theory]
    [InlineData(299, new[] { 5, 0, 0 }, false)]
    [InlineData(300, new[] { 5, 0, 0 }, true)]
    [InlineData(9999, new[] { 5, 7, 9 }, false)]
    [InlineData(9999, new[] { 5 }, false)]
    [InlineData(9999, null, false)]
    public void TheNextLineOpensWhenItsExperienceIsThere(int exp, int[]? options, bool opens) =>
        Assert.Equal(opens, Rows.One<OpenExpInfo>("OpenNeedEXP=100|200|300").CheckOpenOptionNeedExp(exp, options));

    /// <summary>
    /// The exact result for 100 would be 40. As a float, 0.3 is slightly larger, and that excess is
    /// rounded up, which gives 41. Without experience the basic 10 remains.
    /// </summary>
    [Theory]
    [InlineData(100, 41)]
    [InlineData(0, 10)]
    public void GivenExperienceIsRoundedUp(int exp, int given) =>
        Assert.Equal(given, Rows.One<OpenExpInfo>("GiveEXPPercentage=0.3 GiveBasicEXP=10").GetGiveExp(exp));

    /// <summary>
    /// One or two locks each have their own surcharge, and these are not summed: 5 + 3 = 8 and 5 +
    /// 8 = 13. Three locks add nothing. A kind whose default count is 0 costs 0 even with a lock,
    /// as does a kind outside the arrays.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5)]
    [InlineData(0, 1, 8)]
    [InlineData(0, 2, 13)]
    [InlineData(0, 3, 5)]
    [InlineData(1, 1, 0)]
    [InlineData(7, 1, 0)]
    public void KeptLinesCostMoreStones(int kind, int locks, int stones)
    {
        var grade = Rows.One<OpenStoneInfo>("DefaultNeedCount=5|0 One_LockAddNeedCount=3|3 Two_LockAddCount=8|8");
        Assert.Equal(stones, grade.GetNeedStoneCount(kind, locks));
    }

    [Fact]
    public void AStoneBelongsToTheFirstKindThatAcceptsIt()
    {
        Rows.Set<ContentsUseLink>("ID=1 TradeableItemID=50|0", "ID=2 NonTradeableItemID=60", "ID=3 TradeableItemID=60");
        // Link 9 has no row but keeps its place, so item 50 is found at index 1. Item 60 appears
        // in links 2 and 3 and takes the earlier index 2. Item 0 must not match the 0 that fills a
        // link.
        var stones = Rows.One<OpenStoneInfo>("DefaultNeedRequireContentsUseLinkID=9|1|2|3");
        Assert.Equal([1, 2, -1, -1], new[] { 50, 60, 70, 0 }.Select(item => stones.GetStoneItemIndex(item)));
        Assert.Equal(-1, default(OpenStoneInfo).GetStoneItemIndex(50));
    }

    [Theory]
    [InlineData(1, 2.5f)]
    [InlineData(2, 4f)]
    [InlineData(3, 0f)]
    [InlineData(4, 0f)]
    [InlineData(9, 0f)]
    public void ExtractingTakesItsTime(int itemId, float seconds)
    {
        Rows.Set<Item>("ID=1 Grade=3", "ID=2 Grade=3", "ID=3 Grade=3", "ID=4 Grade=5");
        Rows.Set<EquipItem>("ID=1 EquipSlot=Belt", "ID=2 EquipSlot=Charm", "ID=3 EquipSlot=Ring", "ID=4 EquipSlot=Belt");
        // Belt counts as Armor and Charm as Jewel, while Ring finds no time here. Two rows fit
        // Armor of grade 3, and the first in row order wins, not the one with the lower ID.
        Rows.Set<ItemExtract>("ID=9 OriginalItemPart=Armor OriginallItemGrade=3 ProgressTime=2.5",
            "ID=1 OriginalItemPart=Armor OriginallItemGrade=3 ProgressTime=9",
            "ID=2 OriginalItemPart=Jewel OriginallItemGrade=3 ProgressTime=4");
        Assert.Equal(seconds, ItemExtract.FindExtractTime(new t_equip_item { item_id = itemId }));
        Assert.Equal(0, ItemExtract.FindExtractTime(null));
    }

    /// <summary>Forge screens ask for these in every frame, some for every item of the bag.</summary>
    [Fact]
    public void AskingAgainTakesNoMemory()
    {
        Rows.Set<Item>("ID=1 Grade=3");
        Rows.Set<EquipItem>("ID=1 EquipSlot=Belt ItemEnchantGroupID=1 AttackPower=100 UseOptionChange=1 LineOptionGroup=1");
        Rows.Set<ItemEnchantGroup>("ID=1 ItemEnchantInfoID=1 EnchantCostGroupID=1 EnchantStatGroupID=1 EnchantStatApplyType=Add");
        Rows.Set<ItemEnchantInfo>("ID=1 MaxEnchantLv=5");
        Rows.Set<ItemEnchantCost>("ID=1 EnchantCostGroupID=1 EnchantLv=3 RequireGold=7");
        Rows.Set<ItemEnchantStat>("ID=1 EnchantStatGroupID=1 EnchantLv=2 AttackPower=20");
        Rows.Set<ItemExtract>("ID=1 OriginalItemPart=Armor OriginallItemGrade=3 ProgressTime=2");
        Rows.Set<ItemEnchantEffect>("ItemID=1 EnchantLvMin=1 EnchantLvMax=5 AttachEffect=glow");
        Rows.Set<ContentsUseLink>("ID=1 TradeableItemID=50");
        Rows.Set<OpenExpInfo>("Grade=3 GiveEXPPercentage=1 OpenNeedEXP=100|200|300");
        // Link 9 is missing, so item 50 gives index 1, and with one lock 5 + 3 = 8 stones.
        var stones = Rows.One<OpenStoneInfo>("DefaultNeedRequireContentsUseLinkID=9|1 DefaultNeedCount=1|5 One_LockAddNeedCount=1|3");
        var belt = new t_equip_item { item_id = 1, enchant_level = 2, option_open_exp = 4, option_open_value_id = [8, 0, 0] };
        var (sum, taken) = (0f, 0L);

        // The first round may still allocate while lookups are prepared. Its figure is
        // overwritten, so the second round alone is judged.
        for (var round = 0; round < 2; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            sum = belt.CalculateStatValue(2, Attack) + belt.tblItemEnchantCost!.RequireGold + ItemExtract.FindExtractTime(belt)
                + ItemEnchantEffect.FindPath(1, 2).Length + belt.giveExp + belt.itemStatus.equipItemLevel
                + stones.GetNeedStoneCount(stones.GetStoneItemIndex(50), 1)
                + (belt.tblOpenExpInfo!.CheckOpenOptionNeedExp(300, belt.option_open_value_id) ? 1000 : 0);
            // Measured before the assertion, which allocates memory itself.
            taken = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The terms follow the order of the calls. The 104 is the 100 of the one open line plus
        // the 4 in option_open_exp, and the 1000 shows that the next line could open.
        Assert.Equal((120 + 7 + 2 + 4 + 104 + 0 + 8 + 1000, 0), (sum, taken));
    }

    [Theory]
    [InlineData(5, "first")]
    [InlineData(9, "second")]
    [InlineData(12, "")]
    public void TheFirstRangeGivesTheEffect(int level, string path)
    {
        // Bounds are inclusive and paired with the paths by position. Level 5 fits two ranges and
        // takes the first; level 12 fits the third, which has no path and gives empty text.
        Rows.Set<ItemEnchantEffect>("ItemID=7 EnchantLvMin=1|5|10 EnchantLvMax=5|9|15 AttachEffect=first|second");
        Assert.Equal((path, ""), (ItemEnchantEffect.FindPath(7, level), ItemEnchantEffect.FindPath(8, level)));
    }
}
