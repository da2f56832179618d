using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Moves an upright capsule through the world as its controller wishes: along walls, up steps, down slopes, never through what is
/// solid. It knows no gravity.
/// </summary>
public sealed partial class CharacterMotor : Component
{
    /// <summary>The gap kept to whatever is touched.</summary>
    private const float Skin = 0.015f;
    private const int MostTurns = 5;

    private readonly List<Collider> _near = [];
    private CapsuleCollider _capsule = null!;
    private Vector3 _velocity;

    public IMotorController? Controller { get; set; }

    /// <summary>The layers that can stand in the way, a bit each.</summary>
    public int CollidableLayers { get; set; } = Physics.AllLayers;

    /// <summary>False moves straight through everything.</summary>
    public bool SolvesCollisions { get; set; } = true;

    public float StepHeight { get; set; } = 0.4f;

    /// <summary>Degrees; steeper ground is a wall.</summary>
    public float SteepestSlope { get; set; } = 55;

    public bool IsOnStableGround { get; private set; }

    public Vector3 GroundNormal { get; private set; } = Vector3.UnitY;

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void SetRotation(Quaternion rotation) => Transform.WorldRotation = rotation;

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Transform.SetPositionAndRotation(position, rotation);

    /// <summary>The capsule's size, and its middle relative to the object.</summary>
    public void SetCapsule(float radius, float height, Vector3 center)
    {
        _capsule.Radius = radius;
        _capsule.Height = height;
        _capsule.Center = center;
    }

    /// <summary>Turns a level direction along the surface, at the same length.</summary>
    public static Vector3 AlongSurface(Vector3 direction, Vector3 normal)
    {
        var side = Vector3.Cross(direction, Vector3.UnitY);
        return Vector3.Cross(normal, side).Unit() * direction.Length();
    }

    protected override void OnCreated() => _capsule = GetComponent<CapsuleCollider>() ?? Owner.AddComponent<CapsuleCollider>();

    protected override void OnEnabled() => Host.Current.Physics.Add(this);

    protected override void OnDisabled()
    {
        Host.Current.Physics.Remove(this);
        IsOnStableGround = false;
    }

    internal void Tick(float seconds)
    {
        if (Controller is not { } controller) return;
        controller.BeforeMotorUpdate(seconds);
        var rotation = Transform.WorldRotation;
        controller.UpdateMotorRotation(ref rotation, seconds);
        Transform.WorldRotation = Quaternion.Normalize(rotation);
        controller.UpdateMotorVelocity(ref _velocity, seconds);

        var position = Transform.Position;
        if (SolvesCollisions)
        {
            position = Free(position);
            position = Move(position, _velocity * seconds);
            position = FindGround(position);
        }
        else
        {
            position += _velocity * seconds;
        }
        if (position != Transform.Position) Transform.Position = position;
        controller.AfterMotorGrounding(seconds);
        controller.AfterMotorUpdate(seconds);
    }

    /// <summary>Pushes the capsule out of whatever it stands in, but not through something else: a large body beside a thin wall would.</summary>
    private Vector3 Free(Vector3 position)
    {
        for (var i = 0; i < 3; i++)
        {
            var deepest = Vector3.Zero;
            var at = position + CapsuleOffset;
            var bounds = BoundsAt(at);
            Collect(bounds, Vector3.Zero);
            foreach (var collider in _near)
            {
                if (!Narrow.Separate(collider, _capsule.Shape, Quaternion.Identity, at, bounds, out var push)) continue;
                if (!Controller!.IsFooting(collider)) push = Aside(push);
                if (push.LengthSquared() > deepest.LengthSquared()) deepest = push;
            }
            if (deepest == Vector3.Zero) break;
            position = Move(position, deepest + deepest.Unit() * Skin);
        }
        return position;
    }

    private Vector3 Move(Vector3 position, Vector3 motion)
    {
        var lastWall = Vector3.Zero;
        for (var turn = 0; turn < MostTurns && motion.LengthSquared() > 1e-10f; turn++)
        {
            if (!Sweep(position, motion, out var contact)) return position + motion;
            var length = motion.Length();
            var travelled = MathF.Max(0, contact.Time * length - Skin) / length;
            position += motion * travelled;
            motion *= 1 - travelled;

            if (IsStable(contact.Normal))
            {
                motion = Slide(motion, contact.Normal);
                continue;
            }
            if (IsOnStableGround && StepUp(position, motion, out var above)) return above;

            var wall = IsOnStableGround ? (contact.Normal with { Y = 0 }).Unit() : contact.Normal;
            motion = Slide(motion, wall);
            // Between two walls only their common edge is left.
            if (lastWall != Vector3.Zero && Vector3.Dot(motion, lastWall) < 0)
            {
                var edge = Vector3.Cross(lastWall, wall).Unit();
                motion = edge * Vector3.Dot(motion, edge);
            }
            lastWall = wall;
        }
        return position;
    }

    /// <summary>Up, onwards and down again; the step counts when there is ground to stand on.</summary>
    private bool StepUp(Vector3 position, Vector3 motion, out Vector3 above)
    {
        above = position;
        var onwards = motion with { Y = 0 };
        // A little further than asked, or the edge would hold the round end of the capsule.
        onwards = onwards.Unit() * MathF.Max(onwards.Length(), 0.05f);
        var up = new Vector3(0, StepHeight, 0);
        if (Sweep(position, up, out var ceiling)) up *= MathF.Max(0, ceiling.Time - Skin / StepHeight);
        if (up.Y < Skin || Sweep(position + up, onwards, out _)) return false;
        if (!Sweep(position + up + onwards, -up, out var ground, forFooting: true) || !HoldsUp(ground)) return false;
        above = position + up + onwards - up * MathF.Max(0, ground.Time - Skin / up.Y);
        return above.Y > position.Y;
    }

    /// <summary>Looks for ground below; someone who stood on it follows it down a step or a slope.</summary>
    private Vector3 FindGround(Vector3 position)
    {
        var reach = IsOnStableGround ? StepHeight : 2 * Skin;
        var lifted = position + new Vector3(0, Skin, 0);
        var down = new Vector3(0, -reach - Skin, 0);
        IsOnStableGround = Sweep(lifted, down, out var ground, forFooting: true) && HoldsUp(ground);
        if (!IsOnStableGround) return position;
        GroundNormal = IsStable(ground.Normal) ? ground.Normal : Vector3.UnitY;
        return lifted + down * ground.Time + new Vector3(0, Skin, 0);
    }

    /// <summary>The level way out that leads as far as a push does.</summary>
    private static Vector3 Aside(Vector3 push)
    {
        const float Most = 3;
        var level = push with { Y = 0 };
        return level.LengthSquared() < 1e-10f ? new Vector3(push.Length(), 0, 0) : level.Unit() * MathF.Min(push.LengthSquared() / level.Length(), Most * push.Length());
    }

    private static Vector3 Slide(Vector3 motion, Vector3 normal) => motion - normal * MathF.Min(0, Vector3.Dot(motion, normal));

    private bool IsStable(Vector3 normal) => normal.Y >= MathF.Cos(SteepestSlope * Rotation.Radians);

    /// <summary>The round end of the capsule meets an edge at a slant although the ground behind the edge is flat.</summary>
    private bool HoldsUp(in Narrow.Contact ground)
    {
        if (IsStable(ground.Normal)) return true;
        var inwards = (ground.Normal with { Y = 0 }).Unit() * -2 * Skin;
        var above = ground.Point + inwards + new Vector3(0, StepHeight, 0);
        return Physics.Raycast(above, -Vector3.UnitY, StepHeight + 2 * Skin, CollidableLayers, out var hit) && IsStable(hit.Normal);
    }

    private Vector3 CapsuleOffset => Transform.DirectionToWorld(_capsule.Center * Transform.WorldScale);

    private Box BoundsAt(Vector3 center)
    {
        var half = _capsule.WorldBox.Size * 0.5f + new Vector3(Skin);
        return new Box(center - half, center + half);
    }

    /// <param name="forFooting">Only what one can stand on.</param>
    private bool Sweep(Vector3 position, Vector3 motion, out Narrow.Contact first, bool forFooting = false)
    {
        first = default;
        var found = false;
        var from = position + CapsuleOffset;
        var start = BoundsAt(from);
        Collect(start, motion);
        foreach (var collider in _near)
        {
            var isFooting = Controller!.IsFooting(collider);
            if (forFooting && !isFooting) continue;
            if (!Narrow.Sweep(collider, _capsule.Shape, Quaternion.Identity, from, motion, start.Include(start.Move(motion)), out var contact)) continue;
            if (contact.Normal == default && isFooting && !forFooting) contact = contact with { Normal = HoldingNormal(collider, from, start, motion) };
            if (!isFooting)
            {
                contact = contact with { Normal = (contact.Normal with { Y = 0 }).Unit() };
                // What comes down on it passes on, and is pushed aside next.
                if (Vector3.Dot(motion, contact.Normal) >= 0) continue;
            }
            if (contact.Normal == default || found && contact.Time >= first.Time) continue;
            first = contact;
            found = true;
        }
        return found;
    }

    /// <summary>
    /// Who runs along a wall comes closer to it than a sweep can tell from an overlap. He may sink in by a skin, and is freed again in the
    /// next frame; the wall holds him before he goes deeper, or bodies would push him through it. Whoever was put deeper into it may leave.
    /// </summary>
    private Vector3 HoldingNormal(Collider wall, Vector3 at, in Box bounds, Vector3 motion)
    {
        if (!Narrow.Separate(wall, _capsule.Shape.Wider(Skin), Quaternion.Identity, at, bounds, out var push)) return default;
        var (normal, depth) = (push.Unit(), push.Length() - Skin);
        return depth < Skin && depth - Vector3.Dot(motion, normal) >= Skin ? normal : default;
    }

    private void Collect(in Box start, Vector3 motion)
    {
        Host.Current.Physics.Collect(start, motion, CollidableLayers, triggers: false, _near);
        for (var i = _near.Count - 1; i >= 0; i--)
            if (ReferenceEquals(_near[i].Owner, Owner) || !Controller!.IsColliderValid(_near[i])) _near.RemoveAt(i);
    }
}
