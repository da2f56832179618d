/*
 * Checks the conventions of Rotation: angles in degrees, forward along Z, and roll before pitch
 * before yaw. Expected values come from trigonometry or from single turns put together, and
 * results are compared with a tolerance because of rounding. Much of it concerns the awkward
 * cases, such as straight up, opposite directions and vectors of almost no length.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests;

public sealed class RotationTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 90)]
    [InlineData(30, 0)]
    [InlineData(-50, 250)]
    [InlineData(89, 10)]
    public void ForwardFollowsPitchAndYaw(float pitch, float yaw)
    {
        var (p, y) = (pitch * Rotation.Radians, yaw * Rotation.Radians);
        // A positive pitch looks down: 30 with no yaw gives about (0, -0.5, 0.866).
        var expected = new Vector3(MathF.Sin(y) * MathF.Cos(p), -MathF.Sin(p), MathF.Cos(y) * MathF.Cos(p));
        var rotation = Rotation.FromEuler(pitch, yaw);
        AssertNear(expected, Vector3.Transform(Vector3.UnitZ, rotation));
        AssertNear(expected, Vector3.Transform(Vector3.UnitZ, Rotation.Look(expected)));
    }

    /// <summary>
    /// Negative angles come back as 350, 340 and 330. At a pitch of 90 or 270, yaw and roll turn
    /// about the same line, so the cases there use no roll.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 30, 10, 20, 30)]
    [InlineData(-10, -20, -30, 350, 340, 330)]
    [InlineData(90, 40, 0, 90, 40, 0)]
    [InlineData(270, 40, 0, 270, 40, 0)]
    public void AnglesAreReadBackWithinTheCircle(float x, float y, float z, float readX, float readY, float readZ)
    {
        var read = Rotation.FromEuler(x, y, z).ToEuler();
        // Compared around the circle, so that 359.99 and 0 count as close.
        Assert.Equal([readX, readY, readZ], [read.X, read.Y, read.Z], (a, b) => MathF.Abs(Angles.Difference(a, b)) < 0.05f);
        Assert.InRange(MathF.Min(read.X, MathF.Min(read.Y, read.Z)), 0, 359.9999f);
    }

    [Fact]
    public void RollTurnsFirstThenPitchThenYaw()
    {
        var all = Rotation.FromEuler(20, 40, 60);
        // A product of quaternions applies its right side first, so this reads from right to left:
        // roll, pitch, yaw.
        var oneByOne = Rotation.AroundAxis(Vector3.UnitY, 40) * Rotation.AroundAxis(Vector3.UnitX, 20) * Rotation.AroundAxis(Vector3.UnitZ, 60);
        Assert.Equal(0, Rotation.Angle(all, oneByOne), 0.05f);
    }

    [Fact]
    public void DirectionsOfAboutZeroGiveNoNaN()
    {
        // Squaring such small parts leaves the normal range of a float, so dividing by the length
        // would not be reliable.
        Assert.Equal(Vector3.Zero, new Vector3(1e-20f).Unit());
        Assert.Equal(Quaternion.Identity, Rotation.Look(Vector3.Zero));
        // Looking straight up runs along the usual up direction, which leaves no sideways axis to
        // build from.
        AssertNear(Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, Rotation.Look(Vector3.UnitY)));
        // Between opposite directions there are endless axes to turn about; any will do as long as
        // the result points backwards.
        AssertNear(-Vector3.UnitZ, Vector3.Transform(Vector3.UnitZ, Rotation.FromTo(Vector3.UnitZ, -Vector3.UnitZ)));
    }

    [Fact]
    public void TurnsTowardsAGoalByNoMoreThanAllowed()
    {
        var goal = Rotation.FromEuler(0, 90);
        Assert.Equal(30, Rotation.Towards(Quaternion.Identity, goal, 30).ToEuler().Y, 2);
        // The goal is 90 away and 100 are allowed, so it stops exactly there and does not turn
        // past it.
        Assert.Equal(goal, Rotation.Towards(Quaternion.Identity, goal, 100));
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-5f, $"{expected} {actual}");
}
