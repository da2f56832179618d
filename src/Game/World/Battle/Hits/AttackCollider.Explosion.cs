/*
 * Deals an attack's area damage around the collider and shows its effect. Explosion checks that it
 * may go off, lets ShowExplosion spawn the effect for the player's own attacks, then passes what
 * the overlap query finds to Blast until enough bodies are hit.
 */
using System.Numerics;

namespace Game;

public partial class AttackCollider
{
    /// <summary>Hits everybody around, once in each activation.</summary>
    /// <param name="isForceExplosion">Also when the attack has no radius of its own.</param>
    public void Explosion(bool isForceExplosion)
    {
        if (HasExploded || Level.Instance.Live()?.CommanderMgr.Live() is null || OwnPlayer.Current is null) return;
        // Set before the attack is checked, so a call that finds no attack or effect also uses up
        // this activation.
        HasExploded = true;
        if (CurrentAttack is not { Info._tblAttack: { } row } attack || _explosionEffect == 0) return;
        if (OwnerCharacter && OwnerCharacter.IsMyPlayerCommander()) ShowExplosion(attack);
        if (!attack.Info.IsExplosionAttack && !isForceExplosion) return;

        var center = Transform.Position;
        // Grows with the owner: radius 3 at scale 2 reaches 6. Without a live owner the scale is
        // 1.
        var radius = row.explosionRadius * (OwnerCharacter.Live()?.ScaleFactor ?? 1);
        var count = Physics.OverlapSphere(center, radius, AttackTargetLayerMask, colliders);
        if (count == 0) return;
        beHittheTarget?.Invoke(true);
        // Only bodies count towards the limit: with a limit of 2, a wall followed by three bodies
        // hits the first two bodies.
        for (int i = 0, hits = 0; i < count && hits < row.MaxHitTargetCount; i++)
            if (Blast(colliders[i], center)) hits++;
    }

    /// <summary>What explodes may hit by itself, too.</summary>
    private void ShowExplosion(Attack attack)
    {
        if (Global.RecycleManager.GetInstance(_explosionEffect, Transform.Position, Quaternion.Identity, null, activate: true) is not { } blast) return;
        if (blast.GetComponent<AttackCollider>() is not { } collider) return;
        (collider.CurrentAttack, collider.OwnerCharacter) = (attack, OwnerCharacter);
        // Needs the owner set first, since it derives the layer and the target mask from it.
        collider.Initialize();
        if (attack.Info.rangeAttackInfo?._tblRange is { projectileLifeTime: > 0 } range) blast.lifeTime = range.projectileLifeTime;
    }

    /// <summary>False for walls and the like, which take no damage.</summary>
    private bool Blast(Collider found, Vector3 center)
    {
        if (found.GetComponent<QXBodyColliderBase>() is not { } body) return false;
        var middle = found.Bounds.Center;
        body.ProcessDamage(this, new HitInfo(middle, (center - middle).Unit()), explosionDamage: true);
        return true;
    }
}
