namespace TBL.Skill;

/// <summary>The mark on the ground that warns of a skill.</summary>
[Sheet]
public sealed partial class Indicator
{
    [Key] public readonly int Indicator_ID;
    public readonly int Indicator_GroupID;
    public readonly eSimpleColliderType ColliderType;
    public readonly eOutputType OutputType;
    public readonly string EffectResourcePath;
    public readonly float DepthRatio;
    public readonly float WidthRatio;
    public readonly short AngleRatio;
    public readonly float OffsetDepthRatio;
    public readonly float OffsetWidthRatio;
    public readonly short OffsetRotate;
    public readonly float IndicatorDelayTime;
    public readonly float IndicatorProgressTime;
    public readonly float IndicatorLifeTime;
}
