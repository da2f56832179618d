namespace TBL.Guardian;

/// <summary>A step of changing a guardian.</summary>
[Sheet]
public sealed partial class Change
{
    [Key] public readonly int ID;
    public readonly eGuardianGradeType BaseGrade;
    public readonly byte EnchantLevel;
    public readonly int GuardianRandomGroupID;
    public readonly eCostType RequireCostType;
    public readonly int Value;
    [Length(1)] public readonly int[] MaterialContentsUseLinkID;
    [Length(1)] public readonly short[] Count;
}
