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
    public readonly float OffsetDepthRatio;
    public readonly float OffsetWidthRatio;
    public readonly float OffsetHeightRatio;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly float ColliderLifeTime;
    public readonly float TickCycleTime;
    public readonly string EffectResourcePath;
    public readonly eCycleType CycleType;
    public readonly float ScaleRatio;
    public readonly float ScaleTime;
    public readonly short MovingRotation;
    public readonly short MovingSpeed;
}
