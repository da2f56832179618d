using System.Numerics;

namespace Game;

/// <summary>A body that attacks can hit.</summary>
public interface IBodyCollider
{
    /// <summary>Every hit ends here, however it was found.</summary>
    void ProcessDamage(AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage);

    /// <summary>Something solid of an attack has touched the body.</summary>
    void ProcessHit(AttackCollider attackCollider, Vector3 point, Vector3 normal);

    /// <summary>Something of an attack has entered the body.</summary>
    void ProcessHitWithCollider(AttackCollider attackCollider, Collider collider);
}
