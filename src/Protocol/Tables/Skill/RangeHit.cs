namespace TBL.Skill;

/// <summary>The projectile of an attack.</summary>
[Sheet(IsNamed = true)]
public sealed partial class RangeHit
{
    [Key] public readonly int RangeAttack_ID;
    public readonly eRangeHitType RangeHitType;
    /// <summary>Which of the launcher's main fire points fires.</summary>
    public readonly int mainFirePointIndex;
    /// <summary>Projectile speed per second.</summary>
    public readonly float projectileSpeed;
    /// <summary>Above 0: life time of the projectile object.</summary>
    public readonly float projectileLifeTime;
    public readonly float DelayTime;
    // With no target within reach the projectile flies to the point validMaxDistance of Attack ahead.
    /// <summary>Without a target the projectile flies validMaxDistance ahead, this far above the ground.</summary>
    public readonly float NoTargetAttackHeight;
    /// <summary>Radius of the projectile's hit sphere.</summary>
    public readonly float SphereColliderRadius;
}
