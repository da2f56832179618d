/*
 * Checks the ray, sphere and overlap queries of the 3D world. The tests place boxes or hills
 * through Course and ask Engine.Physics with a layer mask; results come back as an out value or in
 * an array owned by the caller, together with a count. Query options decide whether triggers and
 * shapes that overlap the start are included.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

public sealed class QueryTests : HeadlessHost
{
    private const int GroundMask = 1 << Course.Ground;

    [Fact]
    public void AnEmptyWorldAnswersNothingHit()
    {
        Assert.False(Engine.Physics.Raycast(Vector3.Zero, -Vector3.UnitY, float.PositiveInfinity, Engine.Physics.AllLayers, out _));
        Assert.Equal(0, Engine.Physics.OverlapSphere(Vector3.Zero, 5, Engine.Physics.AllLayers, new Collider[4]));
    }

    [Theory]
    [InlineData(0, 0, 2)]
    [InlineData(10, 0, 0)]
    [InlineData(20.5f, 20.5f, 1)]
    public void ARayWithoutEndFindsTheNearestGroundBelow(float x, float z, float height)
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        Course.Box(new Vector3(0, 1, 0), new Vector3(2, 2, 2));
        // Hangs above the other box with its top at 6, but on a layer outside the mask, so the ray
        // from above must pass it and find 2.
        Course.Box(new Vector3(0, 5, 0), new Vector3(2, 2, 2), Course.Wall);
        // The point lies beyond the ground box, which ends at 15. At 20.5 in both directions the
        // ray strikes the shared edge of a cell's two triangles, where neither may miss it.
        if (x > 15) Course.Hills((_, _) => height);
        Assert.True(Engine.Physics.Raycast(new Vector3(x, 1000, z), -Vector3.UnitY, float.PositiveInfinity, GroundMask, out var hit));
        Assert.Equal(height, hit.Point.Y, 0.01);
        Assert.Equal(1000 - height, hit.Distance, 0.01);
        Assert.True(hit.Normal.Y > 0.99f);
    }

    [Fact]
    public void ASphereMeetsAWallByItsRadiusAndIgnoresWhatItStartsInUnlessAsked()
    {
        Course.Box(new Vector3(5, 0, 0), new Vector3(1, 4, 4), Course.Wall);
        Course.Box(Vector3.Zero, Vector3.One, Course.Wall);
        Assert.True(Engine.Physics.SphereCast(Vector3.Zero, 0.5f, Vector3.UnitX, 100, 1 << Course.Wall, out var hit));
        // The distance is that of the sphere's centre: the face at 4.5 less the radius of 0.5.
        Assert.Equal(4, hit.Distance, 0.01);
        Assert.Equal(-1, hit.Normal.X, 0.01);

        var hits = new RayHit[8];
        Assert.Equal(2, Engine.Physics.SphereCast(Vector3.Zero, 0.5f, Vector3.UnitX, 100, 1 << Course.Wall, hits, QueryOptions.StartOverlaps));
        // The overlap at the start, with distance 0, comes after the farther hit, so callers can't
        // take the first entry for the nearest.
        Assert.Equal(4, hits[0].Distance, 0.01);
        Assert.Equal(0, hits[1].Distance);
    }

    [Fact]
    public void TriggersCountOnlyWhenAskedFor()
    {
        Course.Box(Vector3.Zero, Vector3.One).IsTrigger = true;
        var found = new Collider[4];
        Assert.Equal(0, Engine.Physics.OverlapBox(Vector3.Zero, Vector3.One, Quaternion.Identity, GroundMask, found));
        Assert.Equal(1, Engine.Physics.OverlapBox(Vector3.Zero, Vector3.One, Quaternion.Identity, GroundMask, found, QueryOptions.Triggers));
    }
}
