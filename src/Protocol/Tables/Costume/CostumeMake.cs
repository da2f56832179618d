namespace TBL.Costume;

/// <summary>A costume and what making it takes.</summary>
[Sheet]
public sealed partial class CostumeMake
{
    [Key] public readonly short CostumeMakeID;
    /// <summary>Costume slot tab under which the recipe is listed.</summary>
    public readonly eWearingCostumeType CostumeCategory;
    public readonly int CategoryName;
    /// <summary>Classes to which the recipe is not offered.</summary>
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    /// <summary>The costume made, a class item reference with IsClassItemGroup.</summary>
    public readonly int CostumeID;
    /// <summary>Flag of CostumeID.</summary>
    public readonly bool IsClassItemGroup;
    /// <summary>Item id of material i.</summary>
    [Length(2)] public readonly int[] MaterialID;
    /// <summary>Count of material i.</summary>
    [Length(2)] public readonly short[] Quantity;
}
