namespace TBL.ItemMake;

/// <summary>Price and result by the enchant level of the material; the arrays belong together.</summary>
[Sheet]
public sealed partial class MakeEnchantCondition
{
    [Key] public readonly short MakeEnchantConditionID;
    [Length(51)] public readonly int[] CostValue; // make cost under condition k, in the recipe's CostType
    [Length(51)] public readonly byte[] InputEnchantValue; // enchant level of the equipment material for condition k
    [Length(51)] public readonly byte[] OutputEnchantValue; // enchant level of the made item under condition k
}
