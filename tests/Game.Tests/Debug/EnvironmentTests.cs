/*
 * Checks the two moves of EnvironmentTester against real colliders: Slide, which goes level and is
 * held by walls, and Climb, which follows the ground up or down. Both take a start and return the
 * place reached. Climb returns the start unchanged when it refuses a step.
 */
using System.Numerics;

namespace Game.Tests.Debug;

/// <summary>What designers walk through levels with.</summary>
public sealed class EnvironmentTests : GameHost
{
    /// <summary>
    /// In degrees, and between the two slopes tried below, 30 and 70.
    /// </summary>
    private const float Steepest = 60;

    [Theory]
    [InlineData(eObjectLayer.Wall, true)]
    [InlineData(eObjectLayer.Prop, false)]
    public void A_step_slides_along_walls_and_passes_other_things(eObjectLayer layer, bool isStopped)
    {
        Box(layer, new Vector3(2, 0, 0), new Vector3(1, 4, 20));
        Frames(1);
        // Unhindered, 6 along the diagonal ends near 4.24 on X and Z. The wall's near face is at
        // 1.5 (centre 2, width 1), so X must stay below that while Z still advances.
        var end = EnvironmentTester.Slide(default, Vector3.Normalize(new Vector3(1, 0, 1)), 6);
        Assert.Equal(isStopped, end.X < 1.5f);
        Assert.InRange(end.Z, 2.5f, 4.5f);
    }

    [Theory]
    [InlineData(30, 1, true)]
    [InlineData(70, 1, false)]
    [InlineData(70, -1, true)]
    public void A_step_up_is_refused_where_it_is_too_steep(float slope, int way, bool isTaken)
    {
        var ground = Box(eObjectLayer.Ground, default, new Vector3(20, 0.02f, 20));
        // The negative turn about X makes the ground rise towards positive Z, so way 1 leads up
        // and way -1 down. The limit counts for going up: 70 degrees down is taken.
        ground.Transform.EulerAngles = new Vector3(-slope, 0, 0);
        Frames(1);
        var end = EnvironmentTester.Climb(default, new Vector3(0, 0, way * 0.2f), Steepest);
        Assert.Equal(isTaken, end != default);
        if (isTaken) Assert.Equal(way, MathF.Sign(end.Y));
    }

    [Fact]
    public void Nobody_steps_where_there_is_no_ground() => Assert.Equal(default, EnvironmentTester.Climb(default, Vector3.UnitX, Steepest));

    private static SceneObject Box(eObjectLayer layer, Vector3 place, Vector3 size)
    {
        var box = new SceneObject("Box") { Layer = (int)layer };
        box.Transform.Position = place;
        box.AddComponent<BoxCollider>().Size = size;
        return box;
    }
}
