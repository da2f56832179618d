namespace TBL.Costume;

/// <summary>A costume gacha and when it is on offer.</summary>
[Sheet]
public sealed partial class CostumeGatcha
{
    [Key] public readonly short GatchaID;
    public readonly eWearingCostumeType CostumeCategory;
    public readonly int CategoryName;
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    public readonly short CountGroupID;
    public readonly int ObjectiveCostumeID;
    public readonly bool IsClassItemGroup;
    public readonly DateTime SellPeriodStartDate;
    public readonly DateTime SellPeriodEndDate;
    public readonly short CostumeGatchaRandomID;
    public readonly byte FixedCounts;
}
