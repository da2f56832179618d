/*
 * Derives a sphere's shape and world box from its radius and scale.
 */
using System.Numerics;

namespace Engine;

public sealed partial class SphereCollider : Collider
{
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    private protected override Box Measure(Vector3 scale)
    {
        // The largest scale counts, keeping it round: radius 0.5 at scale (1, 2, 3) gives 1.5.
        var radius = Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        Shape = ConvexShape.Sphere(radius);
        return new Box(WorldPosition - new Vector3(radius), WorldPosition + new Vector3(radius));
    }
}
