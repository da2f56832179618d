namespace TBL.Skill;

/// <summary>A hit that stays, grows or travels.</summary>
[Sheet]
public sealed partial class CycleHit
{
    [Key] public readonly int CycleAttack_ID;
    public readonly eSimpleColliderType ColliderType;
    public readonly float DepthRatio;
    public readonly float WidthRatio;
    public readonly float HeightRatio;
    /// <summary>Forward offset of the spawn point from the caster.</summary>
    public readonly float OffsetDepthRatio;
    /// <summary>Sideways offset of the spawn point.</summary>
    public readonly float OffsetWidthRatio;
    public readonly float OffsetHeightRatio;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    /// <summary>Life time of the hit object.</summary>
    public readonly float ColliderLifeTime;
    public readonly float TickCycleTime;
    /// <summary>Asset of the hit object, taken from the pool at the caster when the attack activates.</summary>
    public readonly string EffectResourcePath;
    public readonly eCycleType CycleType;
    public readonly float ScaleRatio;
    /// <summary>When growing: time between the steps.</summary>
    public readonly float ScaleTime;
    /// <summary>When moving: turn of the travel direction about the up axis, from the caster's facing.</summary>
    public readonly short MovingRotation;
    /// <summary>When moving: travel speed toward a point 100 units ahead.</summary>
    public readonly short MovingSpeed;
}
