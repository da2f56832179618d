/*
 * Builds the capsule's shape from its scaled radius and height and returns the upright world box
 * around it.
 */
using System.Numerics;

namespace Engine;

/// <summary>Upright in its object; the height includes both round ends.</summary>
public sealed partial class CapsuleCollider : Collider
{
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    public float Height { get; set => Change(ref field, value); } = 2;

    private protected override Box Measure(Vector3 scale)
    {
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        // Half the straight part between the round ends: at scale 1, height 2 and radius 0.5 leave
        // 0.5; too small a height leaves 0, a ball.
        var halfLine = MathF.Max(0, Height * scale.Y * 0.5f - radius);
        Shape = ConvexShape.Capsule(radius, halfLine);
        var reach = Vector3.Abs(Vector3.Transform(new Vector3(0, halfLine, 0), WorldRotation)) + new Vector3(radius);
        return new Box(WorldPosition - reach, WorldPosition + reach);
    }
}
