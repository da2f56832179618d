using System.Numerics;

namespace Game;

/// <summary>Hits whoever stands in its column, once, in the moment in which it is set down.</summary>
public sealed partial class TargetGroundCollider : AttackCollider
{
    public void SetTargetGroundCollider(Commander owner, Attack? attack)
    {
        Serve(attack, owner);
        if (Collider == null) return;
        var bounds = Collider.Bounds;
        var found = Physics.SphereCast(
            bounds.Center, bounds.Size.X / 2, Vector3.UnitY, bounds.Size.X, AttackTargetLayerMask, hits, QueryOptions.StartOverlaps);
        for (var i = 0; i < found; i++)
        {
            var point = hits[i].Point;
            hits[i].Collider.GetComponent<IBodyCollider>()?.ProcessHit(this, point, (bounds.Center - point).Unit());
        }
        owner.Battle.TellHit();
    }
}
