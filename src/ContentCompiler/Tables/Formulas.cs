/*
 * Compares numbers in the tables with formulas. Levels, Equipment and Prices each yield a row, a
 * column, its value and the value that is meant; Check alone decides what is too far off and
 * reports it, passing over rows marked as set by hand. Equipment and Prices look up rows of other
 * sheets by key, so the tables must be filled before Check runs.
 */
using TBL;
using TBL.ItemEnchant;
using TBL.ItemMake;
using TBL.ItemTable;
using TBL.MonsterLevelTable;
using TBL.PlayerLevelTable;
using TBL.Shop;

namespace ContentCompiler.Tables;

/// <summary>
/// Names cells that are off by more than a third from what "The numbers of the game" in content/Tables/README.md says. Whoever changes a formula
/// changes it there, too, and then all rows of the sheet.
/// </summary>
internal sealed class Formulas(TableSet tables)
{
    /// <summary>
    /// Gold expected for each unit of BonusCash in the CostShop: 5 should give 500.
    /// </summary>
    private const int GoldForPearl = 100;

    public void Check(ContentJob job)
    {
        // Multiplying by 3 avoids a division: for a meant value of 90, 60 to 120 passes and 121 is
        // reported.
        foreach (var (source, column, value, meant) in Levels().Concat(Equipment()).Concat(Prices()))
            if (!source.IsByHand && Math.Abs(value - meant) * 3 > meant)
                job.Error(source.File, source.Line, $"{column} is {value:0.##}, but the other rows follow a formula that gives {meant:0.##}: take that, or say above the row \"{SourceRow.ByHand}why\".");
    }

    /// <summary>
    /// The measure for prices of equipment: 18 at level 10.
    /// </summary>
    private static double Gold(int level) => 3 + 1.5 * level;

    /// <summary>
    /// Making a weapon of grade 2 at level 10 costs 20 * 2 * 18 = 720, a piece for any slot but
    /// weapon and armor half of that.
    /// </summary>
    private static double Making(Item item, EquipItem piece, int level) =>
        (piece.EquipSlot is eWearingEquipmentType.Weapon or eWearingEquipmentType.Armor ? 20 : 10) * item.Grade * Gold(level);

    private IEnumerable<(SourceRow, string, double, double)> Levels()
    {
        // Level 1 needs 14 * 10 = 140. The last factor stays 1 up to level 19 and grows by 0.08 a
        // level from 20 on.
        foreach (var (source, row) in Rows<Character>(Character.Sheet_))
            yield return (source, nameof(row.NeedExp), row.NeedExp, (10 + 4 * row.Level) * 10 * Math.Pow(1.11, row.Level - 1) * (1 + 0.08 * Math.Max(0, row.Level - 19)));
        // The first number of each formula is the value at level 1, as the rise counts from there.
        foreach (var (source, row) in Rows<MonsterBaseLevel>(MonsterBaseLevel.Sheet_))
        {
            yield return (source, nameof(row.HP), row.HP, 110 + 23 * (row.Level - 1));
            yield return (source, nameof(row.AttackPower), row.AttackPower, 51 + 7.6 * (row.Level - 1));
            yield return (source, nameof(row.DefensePower), row.DefensePower, 16 + 3.5 * (row.Level - 1));
        }
    }

    private IEnumerable<(SourceRow, string, double, double)> Equipment()
    {
        foreach (var (source, row) in Rows<EquipItem>(EquipItem.Sheet_))
        {
            // An EquipItem and its Item share one ID. Without the Item there is no grade to reckon
            // with, so the piece is passed over.
            if (tables[Item.Sheet_].FindRow(row.ID) is not var (itemSource, found) || found is not Item item) continue;
            // Grade 2 is the measure, with a factor of 1; each grade more or less changes it by
            // 0.1.
            var (level, grade) = (row.RequireLv, 0.8 + 0.1 * item.Grade);
            switch (row.EquipSlot)
            {
                case eWearingEquipmentType.Weapon: yield return (source, nameof(row.AttackPower), row.AttackPower, (10 + 3 * level) * grade); break;
                case eWearingEquipmentType.Armor:
                    yield return (source, nameof(row.DefensePower), row.DefensePower, (8 + 3 * level) * grade);
                    yield return (source, nameof(row.HP), row.HP, (40 + 14 * level) * grade);
                    break;
                default:
                    // Other slots may spread their strength over several columns, so these are
                    // weighed into one sum: 10 HP count as 1, a Critical of 0.01 as 8. At level 10
                    // and grade 2 about 13.7 is meant.
                    var power = row.AttackPower + row.DefensePower + row.HP / 10.0 + 800 * row.Critical + row.FixedDamage + row.FixedDamageAbsorption;
                    if (power > 0) yield return (source, "The power", power, (22 + 7.4 * level) / 7 * grade);
                    break;
            }
            // A third of the making price. The error goes to the row of the Item, where the
            // selling price stands.
            if (item.IsSell) yield return (itemSource, nameof(item.SellCostGold), item.SellCostGold, Making(item, row, level) / 3);
        }
    }

    /// <summary>
    /// In the ConsumeItemShop only rows that cost less than twice the resale value are yielded,
    /// with four times that value as meant. A price of 50 for something that sells for 30 is thus
    /// held against 120 and reported.
    /// </summary>
    private IEnumerable<(SourceRow, string, double, double)> Prices()
    {
        // The level is that of the recipe, not the one the piece requires.
        foreach (var (source, row) in Rows<MakeInfo>(MakeInfo.Sheet_))
            if (tables[EquipItem.Sheet_].FindRow(row.CompleteItemID) is var (_, piece) && tables[Item.Sheet_].FindRow(row.CompleteItemID) is var (_, item))
                yield return (source, nameof(row.CostValue), row.CostValue, Making((Item)item, (EquipItem)piece, row.RequireLevel));
        // Grows with the square of the level: 60 at 1, 1500 at 5.
        foreach (var (source, row) in Rows<ItemEnchantCost>(ItemEnchantCost.Sheet_))
            yield return (source, nameof(row.RequireGold), row.RequireGold, 60 * row.EnchantLv * row.EnchantLv);
        foreach (var (source, row) in Rows<CostShop>(CostShop.Sheet_))
            if ((row.UseCostType, row.GetCostType) == (eCostType.BonusCash, eCostType.Gold)) yield return (source, nameof(row.GetCostValue), row.GetCostValue, GoldForPearl * row.UseCostValue);
        // Who could sell for more than half of what he paid would soon have found a way to get rich.
        foreach (var (source, row) in Rows<ConsumeItemShop>(ConsumeItemShop.Sheet_))
            if (row.UseCostType == eCostType.Gold && tables[Item.Sheet_].FindRow(row.ID) is var (_, item) && item is Item { IsSell: true, SellCostGold: var sold } && sold * row.Quantity * 2 > row.UseCostValue)
                yield return (source, nameof(row.UseCostValue), row.UseCostValue, sold * row.Quantity * 4);
    }

    /// <summary>
    /// T must be the row type of the sheet, or the cast throws.
    /// </summary>
    private IEnumerable<(SourceRow Source, T Row)> Rows<T>(ISheet sheet) => tables[sheet].Rows.Select(static row => (row.Source, (T)row.Row));
}
