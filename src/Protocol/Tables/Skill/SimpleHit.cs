namespace TBL.Skill;

/// <summary>The volume in which an attack hits.</summary>
[Sheet]
public sealed partial class SimpleHit
{
    [Key] public readonly int SimpleHitCheck_ID;
    public readonly float DepthRatio;
    public readonly float WidthRatio;
    public readonly float HeightRatio;
    public readonly float OffsetDepthRatio;
    public readonly float OffsetWidthRatio;
    public readonly float OffsetHeightRatio;
    public readonly float TimingRatio;
    public readonly eSimpleColliderType ColliderType;
    public readonly int Angle;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly bool InheritTransform;
    public readonly short DirectionAngle;
}
