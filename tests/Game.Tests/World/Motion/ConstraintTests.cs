/*
 * Checks components that place transforms each frame: a two-bone limb, a foot height correction
 * and a rider on a spline. Each test builds its own small hierarchy, lets the host tick and
 * compares positions within a tolerance. MakeLimb builds the limb for the first two tests.
 */
using System.Numerics;

namespace Game.Tests.World.Motion;

public sealed class ConstraintTests : GameHost
{
    /// <summary>
    /// All three handles lie within the limb's reach of 2; the farthest is about 1.5 away. A single
    /// tick must be enough.
    /// </summary>
    [Theory]
    [InlineData(1.2f, 0.4f, 0.3f)]
    [InlineData(-0.5f, 0.9f, 0.6f)]
    [InlineData(0.2f, -1.5f, 0.1f)]
    public void TheEndOfALimbReachesItsHandle(float x, float y, float z)
    {
        var limb = MakeLimb(new Vector3(x, y, z));
        Host.Tick();
        Assert.True(Vector3.Distance(limb.EndEffector!.Position, limb.IKHandle!.Position) < 0.01f, $"{limb.EndEffector.Position}");
    }

    [Fact]
    public void ALimbPointsAtWhatItCannotReach()
    {
        var limb = MakeLimb(new Vector3(0, 30, 40));
        Host.Tick();
        // The handle is 50 away in the direction (0, 0.6, 0.8). The limb stretches to its full
        // length of 2 that way, which gives (0, 1.2, 1.6).
        Assert.True(Vector3.Distance(limb.EndEffector!.Position, new Vector3(0, 1.2f, 1.6f)) < 0.01f, $"{limb.EndEffector.Position}");
    }

    [Fact]
    public void TheLowerFootKeepsItsHeight()
    {
        var body = new SceneObject("Body", new SceneObject("Ground").Transform).AddComponent<AdjustFootHeight>();
        (body.leftFoot, body.rightFoot) = (new SceneObject("Left", body.Transform).Transform, new SceneObject("Right", body.Transform).Transform);
        body.leftFoot.LocalPosition = new Vector3(0, -0.3f, 0);
        body.footOffsetHeight = 0.1f;
        // The correction is still off, so the body must not move.
        Frames(10);
        Assert.Equal(0, body.Transform.LocalPosition.Y);
        body.enableAdjustFoot = true;
        // The lower foot hangs at -0.3 and the offset is 0.1, so the body rises to 0.4. It gets
        // there gradually, hence the many frames.
        Frames(600);
        Assert.Equal(0.4f, body.Transform.LocalPosition.Y, 0.01f);
    }

    [Fact]
    public void ARiderReachesThePathsEndAndStaysThere()
    {
        var path = new SceneObject("Path").AddComponent<SplinePath>();
        foreach (var place in (Vector3[])[new(0, 0, 0), new(0, 0, 4), new(0, 0, 8)])
        {
            var point = new SceneObject("Point", path.Transform).AddComponent<SplinePathControlPoint>();
            point.Transform.Position = place;
            path.controlPoints.Add(point);
        }
        // The path is 8 long in z, so one percent stands for 0.08.
        var rider = new SceneObject("Rider").AddComponent<SimpleSplinePathConstraint>();
        (rider.targetSplinePath, rider.useRotationBasedTangent) = (path, true);
        rider.UpdatePercentage(0);
        var begun = Clock.GameTime;
        while (rider.Percentage < 50) Host.Tick();
        // Half the path takes half a second, the whole of it one second.
        Assert.Equal(0.5, Clock.GameTime - begun, 0.05);
        Assert.Equal(rider.Percentage * 0.08f, rider.Transform.Position.Z, 0.2f);
        Assert.True(rider.Transform.Forward.Near(Vector3.UnitZ));
        // One and a half seconds more is well past the end; the rider must stay at 8 and not start
        // over.
        Frames(90);
        Assert.Equal(8, rider.Transform.Position.Z, 0.001f);
    }

    /// <summary>Two bones of a metre whose x axes point back to where they come from.</summary>
    private static SimpleIK MakeLimb(Vector3 handle)
    {
        var root = new SceneObject("Root").Transform;
        var child = new SceneObject("Child", root).Transform;
        var end = new SceneObject("End", child).Transform;
        child.LocalPosition = end.LocalPosition = new Vector3(-1, 0, 0);
        // The limb starts out bent, so neither test finds its end already in place.
        child.LocalEulerAngles = new Vector3(0, 0, 20);
        var limb = new SceneObject("Limb").AddComponent<SimpleIK>();
        (limb.RootBone, limb.ChildBone, limb.EndEffector, limb.FKIKRatio) = (root, child, end, 1);
        limb.IKHandle = new SceneObject("Handle").Transform;
        limb.IKHandle.Position = handle;
        return limb;
    }
}
