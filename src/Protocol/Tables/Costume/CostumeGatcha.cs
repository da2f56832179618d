namespace TBL.Costume;

/// <summary>A costume gacha and when it is on offer.</summary>
[Sheet]
public sealed partial class CostumeGatcha
{
    [Key] public readonly short GatchaID;
    public readonly eWearingCostumeType CostumeCategory; // costume slot tab under which the gacha is listed
    public readonly int CategoryName;
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType; // classes to which the gacha is not offered
    public readonly short CountGroupID;
    public readonly int ObjectiveCostumeID; // the featured costume, a class item reference with IsClassItemGroup
    public readonly bool IsClassItemGroup; // flag of ObjectiveCostumeID
    public readonly DateTime SellPeriodStartDate; // first moment of the sale period
    public readonly DateTime SellPeriodEndDate; // last moment of the sale period (included)
    public readonly short CostumeGatchaRandomID; // key of the gacha's CostumeGatchaRandom row (ticket item and prize list)
    public readonly byte FixedCounts; // number of pulls after which the featured costume is certain
}
