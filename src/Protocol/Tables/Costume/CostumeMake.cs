namespace TBL.Costume;

/// <summary>A costume and what making it takes.</summary>
[Sheet]
public sealed partial class CostumeMake
{
    [Key] public readonly short CostumeMakeID;
    public readonly eWearingCostumeType CostumeCategory; // costume slot tab under which the recipe is listed
    public readonly int CategoryName;
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType; // classes to which the recipe is not offered
    public readonly int CostumeID; // the costume made, a class item reference with IsClassItemGroup
    public readonly bool IsClassItemGroup; // flag of CostumeID
    [Length(2)] public readonly int[] MaterialID; // item id of material i
    [Length(2)] public readonly short[] Quantity; // count of material i
}
