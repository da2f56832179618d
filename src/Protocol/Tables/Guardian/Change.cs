namespace TBL.Guardian;

/// <summary>A step of changing a guardian.</summary>
[Sheet]
public sealed partial class Change
{
    [Key] public readonly int ID;
    public readonly eGuardianGradeType BaseGrade; // grade of the guardian to change
    public readonly byte EnchantLevel; // enchant level that the guardian must have
    public readonly int GuardianRandomGroupID; // random group of the possible results
    public readonly eCostType RequireCostType; // currency of the price
    public readonly int Value; // price in that currency
    [Length(1)] public readonly int[] MaterialContentsUseLinkID;
    [Length(1)] public readonly short[] Count; // number needed of each material
}
