using System.Numerics;
using Maths;

namespace Engine;

/// <summary>A solid or, as a trigger, only noticed part of an object. It follows its transform, scale included.</summary>
public abstract partial class Collider : Component
{
    private int _revision = -1;

    /// <summary>Relative to the object.</summary>
    public Vector3 Center { get; set => Change(ref field, value); }

    /// <summary>Raises events instead of standing in the way.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The upright box around it in the world.</summary>
    public Bounds Bounds => Bounds.FromMinMax(WorldBox.Min, WorldBox.Max);

    internal Box WorldBox
    {
        get
        {
            Follow();
            return field;
        }
        private set;
    }

    /// <summary>The body that carries this collider; null for what stands still or walks by a motor.</summary>
    public RigidBody? Body => GetComponentInParent<RigidBody>();

    /// <summary>Movers look for what they meet; what stands still is found by them.</summary>
    internal bool IsMover { get; private set; }

    internal ColliderProxy? Proxy { get; private set; }

    /// <summary>The solid form at <see cref="WorldPosition"/> and <see cref="WorldRotation"/>; meshes answer by triangles instead.</summary>
    internal ConvexShape Shape { get; private protected set; }

    internal Vector3 WorldPosition { get; private set; }

    internal Quaternion WorldRotation { get; private set; }

    /// <summary>The point of the collider that is nearest; the point itself when it lies inside.</summary>
    public virtual Vector3 ClosestPoint(Vector3 point)
    {
        Follow();
        return Narrow.ClosestPoint(Shape, WorldPosition, WorldRotation, point);
    }

    /// <summary>Casts a ray against this collider alone.</summary>
    public bool Raycast(Vector3 origin, Vector3 direction, float length, out RayHit hit)
    {
        Follow();
        return Narrow.Raycast(this, origin, direction, length, out hit);
    }

    /// <summary>Takes the object's present placement; true when it had moved.</summary>
    internal bool Follow()
    {
        var revision = Transform.Revision;
        if (revision == _revision) return false;
        _revision = revision;
        WorldPosition = Transform.ToWorld(Center);
        WorldRotation = Transform.WorldRotation;
        WorldBox = Measure(Vector3.Abs(Transform.WorldScale));
        return true;
    }

    /// <summary>Sets the solid form for a scale and answers the box around it in the world.</summary>
    private protected abstract Box Measure(Vector3 scale);

    private protected void Change<T>(ref T field, T value)
    {
        field = value;
        _revision = -1;
    }

    protected override void OnEnabled()
    {
        Proxy = Host.Current.Physics.Add(this);
        UpdateMover();
    }

    /// <summary>Called when a body or motor comes or goes.</summary>
    internal void UpdateMover() => IsMover = Body is { Enabled: true } || GetComponent<CharacterMotor>() is { Enabled: true };

    protected override void OnDisabled()
    {
        Host.Current.Physics.Remove(Proxy!);
        Proxy = null;
    }
}
