/*
 * Turns blows against an object of the world into a hit effect and, when the own character struck,
 * a message to the server. A contact goes from OnTriggerEnter through ProcessHitWithCollider,
 * which makes up a point of impact, to ProcessDamage; a SimpleCheckCollider calls ProcessDamage
 * directly. InitializeForIngame has to find OwnerObject first, since both methods return without
 * it.
 */
using System.Numerics;

namespace Game;

/// <summary>Takes the hits of a thing. What the own character hits is told to the server.</summary>
public sealed partial class QXBodyColliderProp : QXBodyColliderBase, IBodyCollider, ITriggerListener
{
    /// <summary>Leaves the collider as it was modelled.</summary>
    public override void InitializeForIngame(float mass)
    {
        if (!FindCollider()) return;
        // The base method takes a body only if there is one; here one is ensured, because the line
        // after next sets it without a check.
        TakeBody(Owner.EnsureComponent<RigidBody>(), mass);
        // It stands where it was put.
        RigidBody!.IsKinematic = true;
    }

    public override float CalculateBoundRadius() => _boundRadius;

    public override void ProcessDamage(AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage)
    {
        if (!Global.IsInGame || attackCollider is not { ActiveAndEnabled: true, CurrentAttack: not null } || OwnerObject == null) return;
        var attacker = attackCollider.OwnerCharacter.Live();
        var isOwn = attacker?.IsMyPlayerCommander() == true;
        // Where it stands the effect would be inside it.
        var place = hitInfo is { hitPoint: var from } && Collider ? Collider.ClosestPoint(from) : OwnerObject.Transform.Position;
        attackCollider.CreateHitEffect(place, attackCollider.Transform.WorldRotation, isOwn, this);
        if (isOwn) Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live()?.MultiGameProxy?.PropDamage(attacker!.NetworkSceneId, OwnerObject.NetworkSceneId);
    }

    public void ProcessHit(AttackCollider attackCollider, Vector3 point, Vector3 normal) { }

    public void ProcessHitWithCollider(AttackCollider attackCollider, Collider collider)
    {
        if (OwnerObject == null || attackCollider == null || attackCollider.CurrentAttack is not { } attack) return;
        // An explosive attack that has not gone off is only set off by this contact; no damage is
        // passed on from here.
        if (attack.Info.IsExplosionAttack && !attackCollider.HasExploded)
        {
            attackCollider.Explosion(isForceExplosion: false);
            return;
        }
        if (attackCollider.OwnerCharacter.Live() is not { } attacker) return;
        var onward = OwnerObject.Transform.Forward;
        var aim = (attacker.Battle.AimTransform ?? attacker.TF).Position;
        // With an attacker's radius of 0.5 and a ScaleFactor of 2 the point lies 1 away from the
        // aim, along this object's forward. ProcessDamage then moves it to the nearest point of
        // the collider.
        ProcessDamage(attackCollider, new HitInfo(aim + onward * ((attacker.Collider.Live()?.Radius ?? 0) * OwnerObject.ScaleFactor), -onward), explosionDamage: false);
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (AttackColliderChildPart.AttackOf(other) is not { } attackCollider) return;
        ProcessHitWithCollider(attackCollider, other);
        if (attackCollider.OwnerCharacter) attackCollider.OwnerCharacter.Battle.TellHit();
    }
}
