namespace TBL.Guardian;

/// <summary>A step of awakening.</summary>
[Sheet]
public sealed partial class GradeUp
{
    [Key] public readonly short ID;
    public readonly eGuardianGradeType BaseGrade;
    public readonly byte EnchantLevel;
    public readonly ePercentageType PercentageProbType;
    public readonly float SuccessProb;
    public readonly int GuardianRandomGroupID;
    public readonly byte SuccessEnchantLevel;
    public readonly eCostType RequireCostType;
    public readonly int Value;
    [Length(5)] public readonly int[] MaterialContentsUseLinkID;
    [Length(5)] public readonly short[] Count;
}
