namespace TBL.Skill;

/// <summary>The mark on the ground that warns of a skill.</summary>
[Sheet]
public sealed partial class Indicator
{
    [Key] public readonly int Indicator_ID;
    /// <summary>1 or more: every row with this group id shows, in file order.</summary>
    public readonly int Indicator_GroupID;
    public readonly eSimpleColliderType ColliderType;
    public readonly eOutputType OutputType;
    /// <summary>Asset of the telegraph object (taken from the pool).</summary>
    public readonly string EffectResourcePath;
    /// <summary>Length of a line telegraph.</summary>
    public readonly float DepthRatio;
    /// <summary>Width of a line.</summary>
    public readonly float WidthRatio;
    /// <summary>Opening angle of an arc.</summary>
    public readonly short AngleRatio;
    /// <summary>Forward offset, turned with the caster.</summary>
    public readonly float OffsetDepthRatio;
    /// <summary>Sideways offset, turned with the caster.</summary>
    public readonly float OffsetWidthRatio;
    /// <summary>Extra turn about the up axis.</summary>
    public readonly short OffsetRotate;
    /// <summary>Delay before the telegraph fills.</summary>
    public readonly float IndicatorDelayTime;
    /// <summary>Time the telegraph takes to fill.</summary>
    public readonly float IndicatorProgressTime;
    /// <summary>Time the telegraph stays.</summary>
    public readonly float IndicatorLifeTime;
}
