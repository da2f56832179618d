/*
 * Describes one recipe: its boss, equipment slot, class and grade, four materials and a currency
 * cost.
 */
namespace TBL.EquipItemMakeTable;

/// <summary>Equipment made from what a boss leaves. The file keeps each material's columns together.</summary>
[Sheet]
public sealed partial class EquipItemMake
{
    [Key] public readonly int ID;
    public readonly int BossID;
    public readonly eWearingEquipmentType EquipItemType;
    public readonly eCharacterClassType EquipClassType;
    public readonly short Grade;
    /// <summary>
    /// MaterialType[0], MaterialID[0] and MaterialQuantity[0] read this field and the next two, and
    /// materials 1 to 3 follow the same pattern. A fifth material would need its own three fields,
    /// an entry in each array and larger _Length constants.
    /// </summary>
    public readonly eMaterialType MaterialType0;
    public readonly int MaterialID0;
    public readonly int MaterialQuantity0;
    public readonly eMaterialType MaterialType1;
    public readonly int MaterialID1;
    public readonly int MaterialQuantity1;
    public readonly eMaterialType MaterialType2;
    public readonly int MaterialID2;
    public readonly int MaterialQuantity2;
    public readonly eMaterialType MaterialType3;
    public readonly int MaterialID3;
    public readonly int MaterialQuantity3;
    public readonly eCostType CostType;
    public readonly int CostValue;
}
