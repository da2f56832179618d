namespace TBL.Skill;

/// <summary>The mark on the ground that warns of a skill.</summary>
[Sheet]
public sealed partial class Indicator
{
    [Key] public readonly int Indicator_ID;
    public readonly int Indicator_GroupID; // 1 or more: every row with this group id shows, in file order
    public readonly eSimpleColliderType ColliderType;
    public readonly eOutputType OutputType;
    public readonly string EffectResourcePath; // asset of the telegraph object (taken from the pool)
    public readonly float DepthRatio; // length of a line telegraph
    public readonly float WidthRatio; // width of a line
    public readonly short AngleRatio; // opening angle of an arc
    public readonly float OffsetDepthRatio; // forward offset, turned with the caster
    public readonly float OffsetWidthRatio; // sideways offset, turned with the caster
    public readonly short OffsetRotate; // extra turn about the up axis
    public readonly float IndicatorDelayTime; // delay before the telegraph fills
    public readonly float IndicatorProgressTime; // time the telegraph takes to fill
    public readonly float IndicatorLifeTime; // time the telegraph stays
}
