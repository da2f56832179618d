/*
 * Flies a missile by its own arithmetic instead of physics. The caller must use SetAttackCollider,
 * then SetTargetPosition, then Initialize, which starts the flight. After that OnFrame asks
 * FindDestination where to go, lets Fly take one step, and on arrival hits the target, explodes
 * and destroys the object. The flag isProjectileEnabled holds for the time of flight, and prevPos
 * keeps the place before the last step to give the hit its direction.
 */
using System.Numerics;

namespace Game;

/// <summary>
/// A missile: it flies to a place or after a character and hits on arrival. Distance alone decides, so nothing on its way can catch it.
/// </summary>
public sealed partial class Projectile : AttackCollider
{
    private const float StandingStill = 0.01f;

    private readonly List<FxLocalMove> fxLocalMoves = [];
    private eRangeHitType projectileHitType = eRangeHitType.Target;
    private float projectileSize = 1;
    private Commander? projectileTarget;
    private Vector3 projectileTargetPos;
    private float projectileSpeed = 1;
    private Vector3 prevPos;

    /// <summary>It is on its way.</summary>
    public bool isProjectileEnabled { get; private set; }

    /// <summary>Before all else: whose it is, and after whom it flies.</summary>
    public void SetAttackCollider(Attack? attack, Commander owner, Commander? target, Vector3 initPos)
    {
        Serve(attack, owner);
        (prevPos, projectileTarget) = (initPos, target);
        // Without range data the hit type and the arrival distance keep the values they had.
        if (attack?.Info.rangeAttackInfo is { _tblRange: var range })
            (projectileHitType, projectileSize) = (range.RangeHitType, range.SphereColliderRadius);
        // Only a client with authority over the owner reports the shot, so the others can show the
        // missile without sending it again.
        if (owner.Stat.HasAuthority && attack is not null)
            Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendCharacterNormalAttack(owner, target, attack.Info.TableIDX);
    }

    /// <summary>It takes as long as it would from its owner's place, so that what is seen later still arrives in time.</summary>
    public void SetTargetPosition(Vector3 targetPosition, float velocity)
    {
        projectileTargetPos = targetPosition;
        var fromOwner = OwnerCharacter ? Vector3.Distance(OwnerCharacter.TF.Position, targetPosition) : 0;
        var own = Vector3.Distance(Transform.Position, targetPosition);
        var (shorter, longer) = (MathF.Min(fromOwner, own), MathF.Max(fromOwner, own));
        // With the owner 10 from the goal, the missile 8 and a velocity of 20, the speed is 20 * 8
        // / 10 = 16: both ways take half a second. The ratio never exceeds 1, so the missile is
        // never faster than the velocity given. Without an owner it is 0 unless the missile is
        // already at the goal.
        projectileSpeed = velocity * (longer > 0 ? shorter / longer : 1);
    }

    public override void Initialize()
    {
        base.Initialize();
        // Arrival is judged by distance, so the physics parts go. This method can run a second
        // time during the hit, through BodyCollider.ProcessHit, hence the checks.
        if (RigidBody) EngineObject.Destroy(RigidBody);
        if (Collider) EngineObject.Destroy(Collider);
        isProjectileEnabled = true;
        var way = Vector3.Distance(Transform.Position, projectileTargetPos);
        foreach (var move in fxLocalMoves) move.SetLocalMove(projectileSpeed > 0 ? way / projectileSpeed : 0, way);
    }

    public override void Destroy()
    {
        foreach (var move in fxLocalMoves) move.StopProcess();
        base.Destroy();
    }

    protected override void OnCreated() => Owner.GetComponentsInChildren(fxLocalMoves, includeInactive: true);

    protected override void OnFrame()
    {
        if (!isProjectileEnabled) return;
        var destination = FindDestination();
        Fly(destination);
        // A missile too slow to get there is put at its destination at once and explodes, without
        // the direct hit.
        if (projectileSpeed < StandingStill)
        {
            Transform.Position = destination;
            Explosion(isForceExplosion: true);
        }
        else if (Vector3.Distance(Transform.Position, destination) <= projectileSize)
        {
            // A living monster's missile makes no direct hit here; one whose owner is gone still
            // does.
            if (OwnerCharacter.Live() is not { IsMonster: true }) RangeHitCheck();
            Explosion(CurrentAttack is { Info.IsExplosionAttack: true });
        }
        else return;
        // Cleared after the hit and not before, because setting off an explosive attack in
        // ProcessHit calls Initialize, which sets the flag again.
        isProjectileEnabled = false;
        Destroy();
    }

    /// <summary>Hits whom it was meant for, wherever that one stands now.</summary>
    private void RangeHitCheck()
    {
        if (projectileTarget.Live()?.BodyCollider.Live() is not { } body) return;
        body.ProcessHit(this, Transform.Position, (prevPos - Transform.Position).Unit());
        OwnerCharacter.Live()?.Battle.TellHit();
    }

    private Vector3 FindDestination()
    {
        // The goal moves along only for the Target type and while both the target and its actor
        // object live. Once either is gone, the missile heads for the place given at the start.
        if (projectileHitType != eRangeHitType.Target || projectileTarget.Live() is not { } target || target._actorObject.Live() is not { } body) return projectileTargetPos;
        return body.AimTransform.Live()?.Position ?? target.TF.ToWorld(target.Collider.Live()?.Center ?? Vector3.Zero);
    }

    private void Fly(Vector3 destination)
    {
        // Stored before the early return, so a frame without movement leaves prevPos equal to the
        // present place.
        prevPos = Transform.Position;
        var way = destination - prevPos;
        var length = way.Length();
        var step = projectileSpeed * Clock.Delta;
        if (length <= 0 || step <= 0) return;
        Transform.SetPositionAndRotation(prevPos + way * MathF.Min(step / length, 1), Rotation.Look(way));
    }
}
