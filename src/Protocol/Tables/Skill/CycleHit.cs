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
    public readonly float OffsetDepthRatio; // forward offset of the spawn point from the caster
    public readonly float OffsetWidthRatio; // sideways offset of the spawn point
    public readonly float OffsetHeightRatio;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly float ColliderLifeTime; // life time of the hit object
    public readonly float TickCycleTime;
    public readonly string EffectResourcePath; // asset of the hit object, taken from the pool at the caster when the attack activates
    public readonly eCycleType CycleType;
    public readonly float ScaleRatio;
    public readonly float ScaleTime; // when growing: time between the steps
    public readonly short MovingRotation; // when moving: turn of the travel direction about the up axis, from the caster's facing
    public readonly short MovingSpeed; // when moving: travel speed toward a point 100 units ahead
}
