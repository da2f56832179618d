namespace TBL.RewardTable;

/// <summary>A reward: experience, currencies, items and a title.</summary>
[Sheet]
public sealed partial class FixedReward
{
    [Key] public readonly int ID;
    public readonly long EXP;
    public readonly int StylePoint;
    [Length(3)] public readonly eCostType[] CostType;
    [Length(3)] public readonly int[] CostValue;
    [Length(4)] public readonly int[] ItemID;
    [Length(4)] public readonly int[] Quantity;
    [Length(4)] public readonly int[] ClassItemGroupID;
    public readonly short TitleID;
    public readonly int GuardianID;
}
