namespace TBL.ItemMake;

/// <summary>Price and result by the enchant level of the material; the arrays belong together.</summary>
[Sheet]
public sealed partial class MakeEnchantCondition
{
    [Key] public readonly short MakeEnchantConditionID;
    [Length(51)] public readonly int[] CostValue;
    [Length(51)] public readonly byte[] InputEnchantValue;
    [Length(51)] public readonly byte[] OutputEnchantValue;
}
