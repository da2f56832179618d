namespace TBL.Costume;

/// <summary>A costume gacha and when it is on offer.</summary>
[Sheet]
public sealed partial class CostumeGatcha
{
    [Key] public readonly short GatchaID;
    /// <summary>Costume slot tab under which the gacha is listed.</summary>
    public readonly eWearingCostumeType CostumeCategory;
    public readonly int CategoryName;
    /// <summary>Classes to which the gacha is not offered.</summary>
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    public readonly short CountGroupID;
    /// <summary>The featured costume, a class item reference with IsClassItemGroup.</summary>
    public readonly int ObjectiveCostumeID;
    /// <summary>Flag of ObjectiveCostumeID.</summary>
    public readonly bool IsClassItemGroup;
    /// <summary>First moment of the sale period.</summary>
    public readonly DateTime SellPeriodStartDate;
    /// <summary>Last moment of the sale period (included).</summary>
    public readonly DateTime SellPeriodEndDate;
    /// <summary>Key of the gacha's CostumeGatchaRandom row (ticket item and prize list).</summary>
    public readonly short CostumeGatchaRandomID;
    /// <summary>Number of pulls after which the featured costume is certain.</summary>
    public readonly byte FixedCounts;
}
