/*
 * Builds the box's shape from its scaled size and returns the upright world box around it.
 */
using System.Numerics;

namespace Engine;

public sealed partial class BoxCollider : Collider
{
    public Vector3 Size { get; set => Change(ref field, value); } = Vector3.One;

    private protected override Box Measure(Vector3 scale)
    {
        var half = Vector3.Abs(Size * scale) * 0.5f;
        Shape = ConvexShape.Box(half.ToJitter());
        // Each turned half edge adds its absolute share: a cube of size 2 turned 45 degrees about
        // Y reaches 1.41 along X and Z.
        var reach = Vector3.Abs(Vector3.Transform(Vector3.UnitX, WorldRotation)) * half.X
            + Vector3.Abs(Vector3.Transform(Vector3.UnitY, WorldRotation)) * half.Y
            + Vector3.Abs(Vector3.Transform(Vector3.UnitZ, WorldRotation)) * half.Z;
        return new Box(WorldPosition - reach, WorldPosition + reach);
    }
}
