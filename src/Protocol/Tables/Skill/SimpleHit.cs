namespace TBL.Skill;

/// <summary>The volume in which an attack hits.</summary>
[Sheet]
public sealed partial class SimpleHit
{
    [Key] public readonly int SimpleHitCheck_ID;
    public readonly float DepthRatio; // forward size of the volume
    public readonly float WidthRatio; // side size of a box
    public readonly float HeightRatio; // height of the volume
    public readonly float OffsetDepthRatio; // forward offset of the volume's centre from the attacker
    public readonly float OffsetWidthRatio; // sideways offset of the volume's centre
    public readonly float OffsetHeightRatio;
    public readonly float TimingRatio;
    public readonly eSimpleColliderType ColliderType; // shape of the volume
    public readonly int Angle; // opening of a cone
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly bool InheritTransform; // true: the volume follows the attacker's current position
    public readonly short DirectionAngle; // turn of the volume about the up axis, relative to the attacker's facing
}
