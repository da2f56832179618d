namespace TBL.Guardian;

/// <summary>A step of awakening.</summary>
[Sheet]
public sealed partial class GradeUp
{
    [Key] public readonly short ID;
    public readonly eGuardianGradeType BaseGrade; // grade of the guardian to awaken
    public readonly byte EnchantLevel; // enchant level (sum of the passive slot levels) that the guardian must have
    public readonly ePercentageType PercentageProbType;
    public readonly float SuccessProb;
    public readonly int GuardianRandomGroupID; // random group of the possible results
    public readonly byte SuccessEnchantLevel; // enchant level of the resulting guardian, shown with the list of possible results
    public readonly eCostType RequireCostType; // currency of the price
    public readonly int Value; // price in that currency
    [Length(5)] public readonly int[] MaterialContentsUseLinkID;
    [Length(5)] public readonly short[] Count; // number needed of each material, paired by index
}
