using System.Numerics;
using Maths;

namespace Engine;

public sealed partial class Animator
{
    /// <summary>Lets the clips' travel move the object, or whoever listens to <see cref="RootMoved"/> instead.</summary>
    public bool UsesRootMotion { get; set; }

    /// <summary>How far the clips moved the body in this frame, in the world.</summary>
    public Vector3 DeltaPosition { get; private set; }

    /// <summary>How far they turned it, to be multiplied from the left.</summary>
    public Quaternion DeltaRotation { get; private set; } = Quaternion.Identity;

    /// <summary>
    /// Raised once a frame after the pose, while root motion is used. With a listener the object stays where it is, unless the
    /// listener calls <see cref="ApplyRootMotion"/>.
    /// </summary>
    public event Action? RootMoved;

    public void ApplyRootMotion()
    {
        if (DeltaPosition != Vector3.Zero) Transform.Position += DeltaPosition;
        if (!DeltaRotation.IsIdentity) Transform.WorldRotation = DeltaRotation * Transform.WorldRotation;
    }

    private void MoveRoot()
    {
        if (!UsesRootMotion) return;
        var (position, yaw) = _layers[0].RootMotion();
        DeltaPosition = Transform.DirectionToWorld(position * BodySize) * Transform.WorldScale;
        DeltaRotation = yaw == 0 ? Quaternion.Identity : Rotation.AroundAxis(Transform.Up, yaw);
        if (RootMoved is { } heard) heard();
        else ApplyRootMotion();
    }
}
