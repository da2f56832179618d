/*
 * Settles a blow with one overlap query when it is activated, instead of waiting for contacts.
 * Activate calls SimpleHitCheck, which lets Find fill the static list of colliders, lets
 * BeginWithTarget move the target to its front and then calls ProcessDamage on the bodies in it.
 * The list is shared and holds old entries behind the count, so the count has to go along with it.
 * Owner and attack must be set before Activate, or nothing is searched.
 */
using System.Numerics;

namespace Game;

/// <summary>Hits whoever stands within a volume before the attacker in the moment of the blow. Most strokes do.</summary>
public sealed partial class SimpleCheckCollider : AttackCollider
{
    /// <summary>
    /// Matters only to boxes whose row does not inherit the transform. Initialize sets it to zero,
    /// so SetStartTransform has to come after that and before Activate.
    /// </summary>
    private Vector3 _startPos;

    public override void Initialize()
    {
        base.Initialize();
        if (Collider) Collider.IsTrigger = false;
        if (RigidBody)
        {
            (RigidBody.UseGravity, RigidBody.IsKinematic) = (false, false);
            Free(RigidBody, isFree: false);
        }
        _startPos = Vector3.Zero;
        Deactivate();
    }

    public override void Activate()
    {
        base.Activate();
        SimpleHitCheck();
    }

    /// <summary>Where the attacker stood when it began, for blows that stay there.</summary>
    public void SetStartTransform(Vector3 pos, Quaternion rot) => _startPos = pos;

    /// <summary>True when anybody was hit.</summary>
    public bool SimpleHitCheck()
    {
        if (OwnerCharacter is not { Collider: { } capsule, IsMonster: false } owner || CurrentAttack?.Info is not { _tblAttack: { } row, _tblSimpleHitCheck: { } volume })
            return false;
        var count = Find(owner, volume);
        if (count == 0) return false;
        // Told as soon as the volume holds any collider, even one without a body. The return value
        // follows the same rule, while TellHit below waits for a body.
        beHittheTarget?.Invoke(true);
        BeginWithTarget(owner, count);

        var onward = owner.TF.Forward;
        var hit = new HitInfo((owner.Battle.AimTransform ?? owner.TF).Position + onward * (capsule.Radius * owner.ScaleFactor), -onward);
        // Walls and shelves stand within it, too.
        var hits = 0;
        // Only bodies count towards the limit: with a limit of 1 and a wall first in the list, the
        // body behind it is still hit.
        for (var i = 0; i < count && hits < row.MaxHitTargetCount; i++)
        {
            if (colliders[i] == null || colliders[i].GetComponent<IBodyCollider>() is not { } body) continue;
            body.ProcessDamage(this, hit, explosionDamage: false);
            hits++;
        }
        if (hits > 0) owner.Battle.TellHit();
        return true;
    }

    /// <summary>An arrow that hits only one hits whom it was meant for, not who stands behind him.</summary>
    private static void BeginWithTarget(Commander owner, int count)
    {
        // IndexOf gives -1 when the target is outside the volume, and 0 stands for no target; in
        // both cases the order stays as it was found.
        var place = owner.TargetCharacter?.BodyCollider.Live()?.Collider.Live() is { } target ? Array.IndexOf(colliders, target, 0, count) : 0;
        if (place > 0) (colliders[0], colliders[place]) = (colliders[place], colliders[0]);
    }

    /// <summary>Puts the colliders within the volume first in the shared list.</summary>
    private int Find(Commander owner, TBL.Skill.SimpleHit volume)
    {
        var scale = owner.Battle.AttackScale;
        switch (volume.ColliderType)
        {
            case eSimpleColliderType.Box:
                var turn = owner.TF.WorldRotation * Rotation.FromEuler(0, volume.DirectionAngle);
                var offset = new Vector3(volume.OffsetWidthRatio, volume.HeightRatio / 2, volume.OffsetDepthRatio) * scale;
                // The offset is turned together with the box, so with a DirectionAngle of 90 a
                // depth offset leads to the attacker's side.
                var center = (volume.InheritTransform ? owner.TF.Position : _startPos) + Vector3.Transform(offset, turn);
                var half = new Vector3(volume.WidthRatio / 2, volume.HeightRatio, volume.DepthRatio / 2) * scale;
                return Physics.OverlapBox(center, half, turn, AttackTargetLayerMask, colliders);
            case eSimpleColliderType.Sphere:
                return Physics.OverlapSphere(MiddleOf(owner, volume, scale), volume.WidthRatio * scale, AttackTargetLayerMask, colliders);
            case eSimpleColliderType.Cone:
                var middle = MiddleOf(owner, volume, scale);
                var count = Physics.OverlapSphere(middle, volume.WidthRatio * scale, AttackTargetLayerMask, colliders);
                return KeepWithin(owner, middle, volume.Angle / 2, count);
            default:
                Log.Error($"The attack {CurrentAttack!.Info.TableIDX} hits in a volume that is not defined: {volume.ColliderType}.");
                return 0;
        }
    }

    private static Vector3 MiddleOf(Commander owner, TBL.Skill.SimpleHit volume, float scale)
    {
        var place = owner.TF;
        return place.Position + (place.Forward * volume.OffsetDepthRatio + place.Right * volume.OffsetWidthRatio + place.Up * (volume.HeightRatio / 2)) * scale;
    }

    /// <summary>Keeps what comes near the line ahead, seen from the attacker.</summary>
    private static int KeepWithin(Commander owner, Vector3 middle, int degrees, int count)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var found = colliders[i];
            // The test takes the point of the collider nearest to the line ahead, not its middle,
            // so big targets are caught by their edge. With an Angle of 90 the limit is 45: a
            // round target of radius 2, 5 away and 60 degrees aside, reaches in to about 37 and is
            // kept.
            var ahead = middle + owner.TF.Forward * Vector3.Distance(middle, found.Transform.Position);
            var nearest = found.ClosestPoint(ahead);
            // Writing into the same list is possible because kept never runs ahead of i.
            if (Vectors.Angle(ahead - owner.TF.Position, nearest - owner.TF.Position) < degrees) colliders[kept++] = found;
        }
        return kept;
    }
}
