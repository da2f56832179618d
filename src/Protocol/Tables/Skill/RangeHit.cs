namespace TBL.Skill;

/// <summary>The projectile of an attack.</summary>
[Sheet]
public sealed partial class RangeHit
{
    [Key] public readonly int RangeAttack_ID;
    public readonly eRangeHitType RangeHitType;
    public readonly int mainFirePointIndex; // which of the launcher's main fire points fires
    public readonly float projectileSpeed; // projectile speed per second
    public readonly float projectileLifeTime; // above 0: life time of the projectile object
    public readonly float DelayTime;
    // With no target within reach the projectile flies to the point validMaxDistance of Attack ahead.
    public readonly float NoTargetAttackHeight; // without a target the projectile flies validMaxDistance ahead, this far above the ground
    public readonly float SphereColliderRadius; // radius of the projectile's hit sphere
}
