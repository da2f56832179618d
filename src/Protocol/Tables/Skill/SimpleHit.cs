namespace TBL.Skill;

/// <summary>The volume in which an attack hits.</summary>
[Sheet(IsNamed = true)]
public sealed partial class SimpleHit
{
    [Key] public readonly int SimpleHitCheck_ID;
    /// <summary>Forward size of the volume.</summary>
    public readonly float DepthRatio;
    /// <summary>Side size of a box.</summary>
    public readonly float WidthRatio;
    /// <summary>Height of the volume.</summary>
    public readonly float HeightRatio;
    /// <summary>Forward offset of the volume's centre from the attacker.</summary>
    public readonly float OffsetDepthRatio;
    /// <summary>Sideways offset of the volume's centre.</summary>
    public readonly float OffsetWidthRatio;
    public readonly float OffsetHeightRatio;
    public readonly float TimingRatio;
    /// <summary>Shape of the volume.</summary>
    public readonly eSimpleColliderType ColliderType;
    /// <summary>Opening of a cone.</summary>
    public readonly int Angle;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    /// <summary>True: the volume follows the attacker's current position.</summary>
    public readonly bool InheritTransform;
    /// <summary>Turn of the volume about the up axis, relative to the attacker's facing.</summary>
    public readonly short DirectionAngle;
}
