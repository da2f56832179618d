/*
 * Moves a QXTrailMesh by hand and checks the ribbon it leaves behind. The constructor lets the
 * trail follow its own transform, with edges at most 0.1 apart that live 0.2 s, about 12 frames.
 * Tests set a position, run a frame and read EdgeCount or the mesh.
 */
using System.Numerics;

namespace Game.Tests.World.Effects;

public class TrailTests : GameHost
{
    private readonly QXTrailMesh _trail;

    public TrailTests()
    {
        _trail = new SceneObject("Blade").AddComponent<QXTrailMesh>();
        (_trail.Position, _trail.PositionTransform, _trail.EndOffset) = (QXTrailMesh.PositionType.OneTransform, _trail.Transform, 0.5f);
        (_trail.MinDistance, _trail.LifeTime) = (0.1f, 0.2f);
    }

    /// <summary>
    /// Relies on the trail's renderer being the only MeshRenderer in the scene; Single throws if a
    /// test adds another.
    /// </summary>
    private Mesh Ribbon => Scenes.FindComponents<MeshRenderer>().Single().Mesh!;

    [Fact]
    public void A_long_step_is_filled_in_and_what_is_old_fades()
    {
        _trail.Transform.Position = new Vector3(0, 2, 0);
        Assert.True(_trail.GetStartEndPosition(out var start, out var end));
        // From height 2 the start lies 1 above and the end 0.5 below.
        Assert.Equal((3, 1.5f), (start.Y, end.Y));
        Frames(1);
        // A single edge has no area, so there are no vertices until a second one exists.
        Assert.Equal((1, 0), (_trail.EdgeCount, Ribbon.Vertices.Length));
        _trail.Transform.Position += new Vector3(0.35f, 0, 0);
        Frames(1);
        // A step of 0.35 is cut into four pieces of at most 0.1, which adds four edges to the
        // first.
        Assert.Equal(5, _trail.EdgeCount);
        Assert.Equal(0.35f, Ribbon.Bounds.Size.X, 3);
        Frames(5);
        Assert.Equal(5, _trail.EdgeCount);
        Frames(10);
        Assert.Equal((0, 0), (_trail.EdgeCount, Ribbon.Vertices.Length));
    }

    [Fact]
    public void Nothing_joins_the_places_where_it_was_switched_off_and_on()
    {
        for (var i = 0; i < 3; i++)
        {
            _trail.Transform.Position += new Vector3(0.05f, 0, 0);
            Frames(1);
        }
        _trail.Enabled = false;
        // Switching off must empty the mesh at once. Had the old edges survived, the ribbon would
        // later stretch some 50 units to the new place.
        Assert.Empty(Ribbon.Vertices);
        _trail.Transform.Position = new Vector3(50, 0, 0);
        _trail.Enabled = true;
        Frames(1);
        _trail.Transform.Position += new Vector3(0.05f, 0, 0);
        Frames(1);
        _trail.Transform.Position += new Vector3(0.05f, 0, 0);
        Frames(1);
        Assert.InRange(Ribbon.Bounds.Size.X, 0.04f, 0.06f);
    }

    /// <summary>A slow machine sees a quick swing five times.</summary>
    [Fact]
    public void A_swing_of_few_frames_is_round()
    {
        (_trail.StartOffset, _trail.EndOffset, _trail.LifeTime) = (0, 0, 9);
        // Five points on the unit circle, 1.1 radians apart. Straight joins would pass the centre
        // at cos(0.55), about 0.85, and fail the lower bound of 0.93. With both offsets at 0 the
        // vertices lie on the path itself, and a life of 9 s keeps them all.
        for (var i = 0; i < 5; i++)
        {
            _trail.Transform.Position = new Vector3(MathF.Sin(i * 1.1f), 0, MathF.Cos(i * 1.1f));
            Frames(1);
        }
        // Nothing told how the first of the four steps bends.
        Assert.All(Ribbon.Vertices[..(_trail.EdgeCount * 3 / 2)], point => Assert.InRange(point.Length(), 0.93f, 1.05f));
    }

    [Fact]
    public void A_blade_that_swings_on_needs_no_new_memory()
    {
        // The first hundred ticks let the buffers reach their full size, as edges die after about
        // 12 frames. The second round goes on from the same angle, so no jump asks for more edges
        // than before.
        Swing(0, 100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Swing(100, 200);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private void Swing(int from, int to)
    {
        for (var i = from; i < to; i++)
        {
            _trail.Transform.Position = new Vector3(MathF.Sin(i * 0.2f), 0, MathF.Cos(i * 0.2f));
            Host.Tick();
        }
    }
}
