/*
 * Builds a small yard from boxes, bakes it into a navigation grid and checks the ways found on it.
 * The constructor writes the grid to bytes and reads it back, so every test also relies on the
 * stored form. FindPath fills the one path object of the test, and its status and corners are then
 * compared with the layout of the walls.
 */
using System.Numerics;
using Engine.Tests.Physics;
using Maths;

namespace Engine.Tests.Navigation;

public sealed class NavigationTests : HeadlessHost
{
    private readonly NavigationPath _path = new();

    /// <summary>A yard of 20 by 20 with a wall across it that leaves a gap at one end, and a closed pen.</summary>
    public NavigationTests()
    {
        // One thick and centred half a unit below zero, so the ground to walk on is at height 0.
        Course.Box(new Vector3(10, -0.5f, 10), new Vector3(20, 1, 20));
        // Reaches from X 0 to 16 at Z 10, which leaves the gap from 16 to 20.
        Course.Box(new Vector3(8, 1, 10), new Vector3(16, 2, 0.5f), Course.Wall);
        // Four walls around the point (3, 3), at 1 and 5 on both axes.
        foreach (var (x, z, sizeX, sizeZ) in ((float, float, float, float)[])[(3, 1, 4, 0.3f), (3, 5, 4, 0.3f), (1, 3, 0.3f, 4), (5, 3, 0.3f, 4)])
            Course.Box(new Vector3(x, 1, z), new Vector3(sizeX, 2, sizeZ), Course.Wall);
        var area = Bounds.FromMinMax(new Vector3(0, -2, 0), new Vector3(20, 10, 20));
        var baked = NavigationBaker.Bake(area, 0.4f, 1 << Course.Ground, 1 << Course.Wall);
        using var stored = new MemoryStream();
        baked.Write(stored);
        Scenes.Active.Navigation = NavigationGrid.Read(stored.ToArray());
    }

    [Fact]
    public void AWayLeadsThroughTheGapAndTurnsOnlyAtItsCorners()
    {
        var from = new Vector3(8, 0, 5);
        var to = new Vector3(8, 0, 15);
        // The full name is needed, since plain Navigation would mean the namespace of these tests.
        Assert.False(Engine.Navigation.IsFree(from, to));
        Assert.True(Engine.Navigation.FindPath(from, to, _path));
        Assert.Equal(PathStatus.Complete, _path.Status);
        Assert.Equal(from, _path.Corners[0]);
        Assert.Equal(to, _path.Corners[^1]);
        // Start and goal count as corners, so this allows one to three turns around the end of the
        // wall.
        Assert.InRange(_path.Corners.Count, 3, 5);
        Assert.Contains(_path.Corners, corner => corner.X > 16);
        // Each leg must be free by itself; a corner cut through the wall would show here.
        for (var i = 1; i < _path.Corners.Count; i++) Assert.True(Engine.Navigation.IsFree(_path.Corners[i - 1], _path.Corners[i]));
    }

    [Fact]
    public void AFreeLineIsTheWholeWay()
    {
        Assert.True(Engine.Navigation.FindPath(new Vector3(8, 0, 2), new Vector3(18, 0, 8), _path));
        Assert.Equal(2, _path.Corners.Count);
    }

    [Fact]
    public void AnUnreachableGoalGivesAPartialWayAndAPlaceOffTheGroundNone()
    {
        Assert.True(Engine.Navigation.FindPath(new Vector3(10, 0, 3), new Vector3(3, 0, 3), _path));
        Assert.Equal(PathStatus.Partial, _path.Status);
        // The goal is inside the pen, so the way coming from X 10 ends just outside the wall at X
        // 5.
        Assert.InRange(_path.Corners[^1].X, 5, 7);

        Assert.False(Engine.Navigation.FindPath(new Vector3(-30, 0, 3), new Vector3(3, 0, 3), _path));
        Assert.Equal(PathStatus.Invalid, _path.Status);
        // With a reach of 10, a point 30 away finds nothing, while one that is 1 off the edge is
        // moved onto it.
        Assert.False(Engine.Navigation.Nearest(new Vector3(-30, 0, 3), 10, out _));
        Assert.True(Engine.Navigation.Nearest(new Vector3(-1, 0, 8), 10, out var near));
        Assert.InRange(near.X, 0, 1);
    }

    [Fact]
    public void ADamagedGridIsRefused()
    {
        using var stored = new MemoryStream();
        Scenes.Active.Navigation!.Write(stored);
        // Five bytes short, which must be told as invalid data and not give a grid with a piece
        // missing.
        Assert.Throws<InvalidDataException>(() => NavigationGrid.Read(stored.ToArray()[..^5]));
    }
}
