namespace TBL.RewardTable;

/// <summary>A reward: experience, currencies, items and a title.</summary>
[Sheet]
public sealed partial class FixedReward
{
    [Key] public readonly int ID;
    public readonly long EXP; // experience granted
    public readonly int StylePoint; // style experience granted (the costume collection's points)
    [Length(3)] public readonly eCostType[] CostType; // currency of each currency grant
    [Length(3)] public readonly int[] CostValue; // amount of each currency grant
    [Length(4)] public readonly int[] ItemID; // item ids granted
    [Length(4)] public readonly int[] Quantity; // count of each item
    [Length(4)] public readonly int[] ClassItemGroupID; // class item groups
    public readonly short TitleID; // title granted, a key of TBL.Title.TitleTable
    public readonly int GuardianID; // guardian granted, a key of TBL.Guardian.Guardian
}
