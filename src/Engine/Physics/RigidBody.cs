using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Makes the colliders of its object, and those below it, raise events; unless it is kinematic it also falls, bounces and comes
/// to rest, good enough for what breaks off and flies about.
/// </summary>
public sealed partial class RigidBody : Component
{
    private const float Bounce = 0.35f;
    private const float Friction = 0.6f;
    private const float RestSpeed = 0.3f;

    private readonly List<Collider> _near = [];
    private Vector3 _velocity;
    private Vector3 _spin;

    public float Mass { get; set; } = 1;

    public bool UseGravity { get; set; } = true;

    /// <summary>Moved by code alone.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>1 lets the body move along an axis, 0 freezes it.</summary>
    public Vector3 FreeAxes { get; set; } = Vector3.One;

    /// <summary>1 lets the body turn about an axis, 0 freezes it.</summary>
    public Vector3 FreeTurns { get; set; } = Vector3.One;

    public Vector3 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    /// <summary>Radians a second about each axis.</summary>
    public Vector3 AngularVelocity
    {
        get => _spin;
        set => _spin = value;
    }

    /// <summary>Changes the speed at once, whatever the mass.</summary>
    public void AddVelocity(Vector3 change) => _velocity += change;

    public void AddImpulse(Vector3 impulse) => _velocity += impulse / MathF.Max(Mass, 0.001f);

    protected override void OnEnabled() => Host.Current.Physics.Add(this);

    protected override void OnDisabled() => Host.Current.Physics.Remove(this);

    internal void Tick(float seconds)
    {
        if (IsKinematic) return;
        if (UseGravity) _velocity += Host.Current.Physics.Gravity * seconds;
        _velocity *= FreeAxes;
        _spin *= FreeTurns;
        var motion = _velocity * seconds;
        if (GetComponent<Collider>() is { IsTrigger: false } collider and not MeshCollider) motion = Meet(collider, motion);
        Transform.Position += motion;
        if (_spin != Vector3.Zero) Transform.WorldRotation = Rotation.AroundAxis(_spin, _spin.Length() * seconds * Rotation.Degrees) * Transform.WorldRotation;
    }

    /// <summary>The part of the motion up to the first obstacle, off which the body bounces.</summary>
    private Vector3 Meet(Collider collider, Vector3 motion)
    {
        collider.Follow();
        var world = Host.Current.Physics;
        var start = collider.WorldBox;
        world.Collect(start, motion, world.Layers.MaskOf(Owner.Layer), triggers: false, _near);
        var first = new Narrow.Contact(1, default, default);
        foreach (var other in _near)
        {
            if (other.IsMover) continue;
            if (Narrow.Sweep(other, collider.Shape, collider.WorldRotation, collider.WorldPosition, motion, start.Include(start.Move(motion)), out var contact)
                && contact.Normal != default && contact.Time < first.Time) first = contact;
        }
        if (first.Normal == default) return motion;

        var into = first.Normal * Vector3.Dot(_velocity, first.Normal);
        var along = _velocity - into;
        _velocity = along * Friction - into * Bounce;
        _spin = Vector3.Cross(first.Normal, along) / MathF.Max(0.1f, collider.Bounds.Size.Length() * 0.3f);
        if (_velocity.Length() < RestSpeed) _velocity = _spin = Vector3.Zero;
        return motion * first.Time + first.Normal * 0.002f;
    }
}
