namespace TBL.Skill;

/// <summary>The projectile of an attack.</summary>
[Sheet]
public sealed partial class RangeHit
{
    [Key] public readonly int RangeAttack_ID;
    public readonly eRangeHitType RangeHitType;
    public readonly int mainFirePointIndex;
    public readonly float projectileSpeed;
    public readonly float projectileLifeTime;
    public readonly float DelayTime;
    public readonly float NoTargetAttackHeight;
    public readonly float SphereColliderRadius;
}
