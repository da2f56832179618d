namespace TBL.Costume;

/// <summary>A costume and what making it takes.</summary>
[Sheet]
public sealed partial class CostumeMake
{
    [Key] public readonly short CostumeMakeID;
    public readonly eWearingCostumeType CostumeCategory;
    public readonly int CategoryName;
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    public readonly int CostumeID;
    public readonly bool IsClassItemGroup;
    [Length(2)] public readonly int[] MaterialID;
    [Length(2)] public readonly short[] Quantity;
}
