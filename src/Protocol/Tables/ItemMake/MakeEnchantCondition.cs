namespace TBL.ItemMake;

/// <summary>Price and result by the enchant level of the material; the arrays belong together.</summary>
[Sheet(IsNamed = true)]
public sealed partial class MakeEnchantCondition
{
    [Key] public readonly short MakeEnchantConditionID;
    /// <summary>Make cost under condition k, in the recipe's CostType.</summary>
    [Length(51)] public readonly int[] CostValue;
    /// <summary>Enchant level of the equipment material for condition k.</summary>
    [Length(51)] public readonly byte[] InputEnchantValue;
    /// <summary>Enchant level of the made item under condition k.</summary>
    [Length(51)] public readonly byte[] OutputEnchantValue;
}
