namespace TBL.Guardian;

/// <summary>A step of awakening.</summary>
[Sheet]
public sealed partial class GradeUp
{
    [Key] public readonly short ID;
    /// <summary>Grade of the guardian to awaken.</summary>
    public readonly eGuardianGradeType BaseGrade;
    /// <summary>Enchant level (sum of the passive slot levels) that the guardian must have.</summary>
    public readonly byte EnchantLevel;
    public readonly ePercentageType PercentageProbType;
    public readonly float SuccessProb;
    /// <summary>Random group of the possible results.</summary>
    public readonly int GuardianRandomGroupID;
    /// <summary>Enchant level of the resulting guardian, shown with the list of possible results.</summary>
    public readonly byte SuccessEnchantLevel;
    /// <summary>Currency of the price.</summary>
    public readonly eCostType RequireCostType;
    /// <summary>Price in that currency.</summary>
    public readonly int Value;
    [Length(5)] public readonly int[] MaterialContentsUseLinkID;
    /// <summary>Number needed of each material, paired by index.</summary>
    [Length(5)] public readonly short[] Count;
}
