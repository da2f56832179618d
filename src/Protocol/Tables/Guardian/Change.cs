namespace TBL.Guardian;

/// <summary>A step of changing a guardian.</summary>
[Sheet]
public sealed partial class Change
{
    [Key] public readonly int ID;
    /// <summary>Grade of the guardian to change.</summary>
    public readonly eGuardianGradeType BaseGrade;
    /// <summary>Enchant level that the guardian must have.</summary>
    public readonly byte EnchantLevel;
    /// <summary>Random group of the possible results.</summary>
    public readonly int GuardianRandomGroupID;
    /// <summary>Currency of the price.</summary>
    public readonly eCostType RequireCostType;
    /// <summary>Price in that currency.</summary>
    public readonly int Value;
    [Length(1)] public readonly int[] MaterialContentsUseLinkID;
    /// <summary>Number needed of each material.</summary>
    [Length(1)] public readonly short[] Count;
}
