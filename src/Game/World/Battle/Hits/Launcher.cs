/*
 * Turns an activated ranged attack into a flying missile. Initialize has each fire point load its
 * template; Activate later picks the point named by the attack's range row and calls
 * FireProjectile. That takes an instance from the point, chooses a goal with GoalAt or GoalAhead,
 * and hands owner, target, goal and speed to the Projectile, which flies on by itself.
 */
using System.Numerics;
using TBL.Skill;

namespace Game;

/// <summary>Fires the missiles of attacks from the points of a body.</summary>
public sealed partial class Launcher : AttackCollider
{
    private const float AboveGoal = 50;

    public FirePoint?[] rangeAttackMainFirePoints = [];

    /// <summary>What the fire point with the same index fires.</summary>
    public string[] ProjectilePrefabPath = [];

    public override void Initialize()
    {
        base.Initialize();
        // A point without a path gets an empty one, which it logs as an error. The point accepts
        // just one load, so calling this again changes nothing.
        for (var i = 0; i < rangeAttackMainFirePoints.Length; i++)
            rangeAttackMainFirePoints[i].Live()?.LoadBulletResource(i < ProjectilePrefabPath.Length ? ProjectilePrefabPath[i] : "");
    }

    public override void Activate()
    {
        Enabled = true;
        if (CurrentAttack is not { Info: { _tblAttack: { } row } info } || OwnerCharacter == null) return;
        // For players the shot and the explosion below both depend on GetApplyCollider; other
        // owners pass without it.
        if (OwnerCharacter.IsPlayer() && !GetApplyCollider()) return;
        if (info is { IsRangeAttack: true, rangeAttackInfo: { } range } && PointOf(range._tblRange) is { } point)
            FireProjectile(range, point, OwnerCharacter.TargetCharacter);
        if (row.explosionOnActivate) Explosion(isForceExplosion: false);
    }

    public void FireProjectile(RangeAttackInfo rangeAttackInfo, FirePoint firePoint, Commander? target)
    {
        if (OwnerCharacter.Live() is not { } owner || CurrentAttack?.Info._tblAttack is not { } row) return;
        if (firePoint.GetBulletInstance() is not { } bullet)
        {
            Log.Error($"{owner.Name} Create Failed BulletInstance ");
            return;
        }
        var from = firePoint.Transform.Position;
        var range = rangeAttackInfo._tblRange;
        // A target out of reach is dropped entirely: the missile then flies straight ahead and has
        // nobody to hit directly on arrival.
        if (owner.GetDistanceCommander(target) > row.validMaxDistance) target = null;
        var goal = target ? GoalAt(target, from, row.validMaxDistance, range) : GoalAhead(owner, from, row.validMaxDistance, range);
        var way = (goal - from).Unit();
        bullet.TF.SetPositionAndRotation(from, Rotation.Look(way));
        if (bullet.GetComponent<Projectile>() is not { } projectile) return;
        // The order matters. The missile already stands at the muzzle, since SetTargetPosition
        // measures from there; it needs the owner set here first; and Initialize comes last
        // because it reads the goal and the speed.
        projectile.SetAttackCollider(CurrentAttack, owner, target, from);
        projectile.SetTargetPosition(goal, range.projectileSpeed);
        // A lifetime of 0 in the row leaves the instance's own lifetime as it is.
        if (range.projectileLifeTime > 0) bullet.lifeTime = range.projectileLifeTime;
        projectile.Initialize();
    }

    /// <summary>Puts the fire out that shows at its mouths.</summary>
    public void HideFireEffects()
    {
        foreach (var point in rangeAttackMainFirePoints)
            if (point) point.fireEffect.Live()?.Owner.SetActive(false);
    }

    private FirePoint? PointOf(RangeHit range) =>
        (uint)range.mainFirePointIndex < (uint)rangeAttackMainFirePoints.Length ? rangeAttackMainFirePoints[range.mainFirePointIndex].Live() : null;

    /// <summary>What chases its target aims at it; the others fly through where it stands, as far as they reach.</summary>
    private static Vector3 GoalAt(Commander target, Vector3 from, float reach, RangeHit range)
    {
        if (range.RangeHitType == eRangeHitType.Target && target._actorObject.Live()?.AimTransform.Live() is { } aim) return aim.Position;
        // With a reach of 10 and a target 3 away, the goal lies 10 away in the same direction.
        return from + ((target.Battle.AimTransform ?? target.TF).Position - from).Unit() * reach;
    }

    /// <summary>Straight ahead, a little above the ground there.</summary>
    private static Vector3 GoalAhead(Commander owner, Vector3 from, float reach, RangeHit range)
    {
        var goal = from + owner.TF.Forward * reach;
        // The ray starts 50 above the goal and runs 100 down, so it finds ground up to 50 below.
        // Without ground the goal keeps its height.
        var above = goal + new Vector3(0, AboveGoal, 0);
        return Physics.Raycast(above, -Vector3.UnitY, AboveGoal * 2, Commander.GroundLayerMask, out var ground)
            ? goal with { Y = ground.Point.Y + range.NoTargetAttackHeight }
            : goal;
    }
}
