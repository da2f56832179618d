/*
 * Carries hits on a character's body to that character's battle code. A touching collider arrives
 * in OnContactEnter, which looks up the attack behind it and goes through ProcessHit to
 * ProcessDamage; missiles and lingering attacks call ProcessHit themselves. InitializeForIngame
 * switches the collider on and FinalizeForIngame switches it off.
 */
using System.Numerics;

namespace Game;

/// <summary>Takes the hits for a character.</summary>
public sealed partial class BodyCollider : QXBodyColliderBase, IBodyCollider, IContactListener
{
    private Commander? Character => OwnerObject.Live() as Commander;

    public override void InitializeForIngame(float mass)
    {
        base.InitializeForIngame(mass);
        if (Character?.GetComponent<RigidBody>() is { } body) body.Mass = mass;
        SetEnableCollider(true);
    }

    public override void FinalizeForIngame()
    {
        base.FinalizeForIngame();
        SetEnableCollider(false);
    }

    public override void ProcessDamage(AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage)
    {
        if (!Global.IsInGame || attackCollider is not { ActiveAndEnabled: true, CurrentAttack: not null }) return;
        Character?.Battle.ProcessDamage(this, attackCollider, hitInfo, explosionDamage);
    }

    public void ProcessHit(AttackCollider attackCollider, Vector3 point, Vector3 normal)
    {
        if (OwnerObject == null || attackCollider == null || attackCollider.CurrentAttack is not { } attack) return;
        // HasExploded splits the two ways: an explosive attack that has not gone off is set off
        // here and deals no direct damage, while one that has gone off takes the plain path below.
        if (attack.Info.IsExplosionAttack && !attackCollider.HasExploded)
        {
            // Whom the explosion reaches it tells by itself.
            attackCollider.Initialize();
            attackCollider.Explosion(isForceExplosion: false);
        }
        else ProcessDamage(attackCollider, new HitInfo(point, normal), explosionDamage: false);
    }

    public void ProcessHitWithCollider(AttackCollider attackCollider, Collider collider) { }

    /// <summary>How far the body reaches towards whom its character aims at.</summary>
    public override float CalculateBoundRadius()
    {
        if (OwnerObject == null) Log.Error("CalculateBoundRadius _ownerCharacter null");
        // Without a character or a collider the radius worked out last is returned unchanged.
        if (Character is not { } character || Collider == null) return _boundRadius;
        var way = character.Battle.TargetDirection.Unit();
        return _boundRadius = Collider switch
        {
            BoxCollider box => SideOf(box.Size, way),
            SphereCollider sphere => sphere.Radius,
            CapsuleCollider capsule => capsule.Radius + (capsule.Height / 2 - capsule.Radius) * MathF.Abs(Vector3.Dot(way, Transform.Up)),
            _ => _boundRadius,
        };
    }

    void IContactListener.OnContactEnter(Collider other, Vector3 point, Vector3 normal)
    {
        if (AttackColliderChildPart.AttackOf(other) is not { } attackCollider) return;
        ProcessHit(attackCollider, point, normal);
        if (attackCollider.OwnerCharacter) attackCollider.OwnerCharacter.Battle.TellHit();
    }

    private float SideOf(Vector3 size, Vector3 way)
    {
        // The axis closest to the way gives the side: size (2, 1, 4) seen mostly along Forward
        // yields 4 / 2 = 2. When two axes tie for closest, Z is taken.
        var (x, y, z) = (MathF.Abs(Vector3.Dot(way, Transform.Right)), MathF.Abs(Vector3.Dot(way, Transform.Up)), MathF.Abs(Vector3.Dot(way, Transform.Forward)));
        return (y < x && x > z ? size.X : y > x && y > z ? size.Y : size.Z) / 2;
    }
}
