/*
 * Checks the routes, lengths and special places that Global.PathFinder gives for walks within a
 * zone and between zones. The constructor puts walkable ground into the active scene; a test then
 * describes zones with Add, prepares the zone it starts in and asks for a way. Ground and nodes
 * are separate inputs, and several tests make them disagree to show which one counts. An empty way
 * means that the goal cannot be reached.
 */
using System.Numerics;
using static Game.Tests.World.Zones;

namespace Game.Tests.World;

/// <summary>Zones of 20 by 20 with a wall across the middle that has a gap at its right end.</summary>
public sealed class PathFinderTests : GameHost
{
    /// <summary>
    /// The wall covers z from 9.5 to 10.5 and its gap begins at x = 14.5, so the first two points
    /// lie on opposite sides and the third inside the gap.
    /// </summary>
    private static readonly Vector3 s_below = new(5, 0, 5), s_above = new(5, 0, 15), s_gap = new(18, 0, 10);

    public PathFinderTests()
    {
        Zones.Found();
        BuildGround(gap: true);
    }

    [Fact]
    public void The_short_way_is_taken_whatever_the_nodes_say()
    {
        // The middle node also links to a name that does not exist, which must not disturb the
        // preparation.
        Add(1, Node("a", s_below, "b"), Node("b", s_gap, "a", "c", "nowhere"), Node("c", s_above, "b"));
        Prepare(1);
        // The straight line is free: it reaches the wall at z = 9.5 with x near 16.7, already
        // inside the gap. The way is then just start and goal, without a node between them.
        Assert.Equal([s_below, s_gap], Way(s_below, s_gap, 1));
        Assert.Equal([s_below with { X = 3 }, s_below with { X = 9 }], Way(s_below with { X = 3 }, s_below with { X = 9 }, 1));

        var way = Way(s_below with { X = 3 }, s_above with { X = 2 }, 1);
        Assert.Equal(s_above with { X = 2 }, way[^1]);
        for (var i = 1; i < way.Count; i++) Assert.True(Navigation.IsFree(way[i - 1], way[i]), $"{way[i - 1]} to {way[i]} is blocked.");
        Assert.True(Global.PathFinder.CalculatePathLength(s_below, s_above, 1, out var length));
        // Around the wall's corner at x = 14.5 it is 10.5 to the wall, 1 through it and 10.5 back,
        // about 22. Walking by the node in the gap at x = 18 would take almost 28 and fall out of
        // the range.
        Assert.InRange(length, 22, 24);
    }

    /// <summary>Nodes that are not linked serve no better than none.</summary>
    [Theory]
    [InlineData(false, 1, false)]
    [InlineData(true, 1, false)]
    [InlineData(false, 0, true)]
    [InlineData(true, 0, true)]
    public void Without_links_only_a_walk_to_no_zone_in_particular_goes_around(bool hasNodes, int zone, bool arrives)
    {
        Add(1, hasNodes ? [Node("a", s_below), Node("b", s_above)] : []);
        Global.PathFinder.PreparePathData(eWorldType.Dungeon, 1, 0);
        Global.PathFinder.PreparePathData(eWorldType.Guild, 0, 0);
        // The wall blocks the straight line, so arriving means having gone through the gap. With
        // zone 1 the unlinked nodes give an empty way; with zone 0 the ground alone is enough.
        var way = Way(s_below, s_above, zone);
        Assert.Equal(arrives, way.Count > 0);
        if (arrives) Assert.Equal(s_above, way[^1]);
    }

    [Fact]
    public void What_no_ground_leads_to_is_unreachable()
    {
        // Replaces the constructor's ground by one with an unbroken wall. The nodes form two
        // linked pairs, one on each side, so they offer no crossing either.
        BuildGround(gap: false);
        Add(1, Node("a", s_below, "b"), Node("b", s_below with { X = 12 }, "a"), Node("c", s_above, "d"), Node("d", s_above with { X = 12 }, "c"));
        Prepare(1);
        Assert.Empty(Way(s_below, s_above, 1));
        Assert.False(Global.PathFinder.CalculatePathLength(s_below, s_above, 1, out _));
    }

    [Fact]
    public void Another_zone_lies_behind_the_nearest_gate_that_leads_there()
    {
        Add(1, Gate(s_below with { X = 2 }, 2), Gate(s_below with { X = 15 }, 2), Node("home", s_below with { X = 8 }));
        Add(2, Gate(new(1, 0, 1), 1), Gate(new(9, 0, 9), 3));
        Add(3, Gate(new(2, 0, 2), 2), Node("shrine", new(7, 0, 7)) with { _specialNodeID = 5 });
        Prepare(1);
        // Zone 1 has no gate to zone 3, so the way leads to a gate to zone 2 and ends there, not
        // at the goal. From x = 5 the gate at 2 is 3 away and the one at 15 is 10 away; from x =
        // 12 it is the other way round. No gate leads to zone 4.
        Assert.Equal(s_below with { X = 2 }, Way(s_below, new(7, 0, 7), 3)[^1]);
        Assert.Equal(s_below with { X = 15 }, Way(s_below with { X = 12 }, new(7, 0, 7), 3)[^1]);
        Assert.Empty(Way(s_below, Vector3.Zero, 4));

        Assert.True(Global.PathFinder.GetSpecialNodePosition(5, out var zone, out var place));
        Assert.Equal((3, new Vector3(7, 0, 7)), (zone, place));
        Assert.False(Global.PathFinder.GetSpecialNodePosition(0, out zone, out _));
        Assert.Equal(-1, zone);
    }

    [Fact]
    public void The_way_to_another_zone_is_as_long_as_that_which_one_walks()
    {
        Add(1, Gate(s_below with { X = 2 }, 3), Gate(s_below with { X = 15 }, 2));
        Add(2, Gate(new(1, 0, 1), 1), Gate(new(19, 0, 19), 3));
        Add(3, Gate(new(1, 0, 1), 1), Gate(new(19, 0, 19), 2));
        Prepare(1);
        // The nearer gate, at x = 2, leads to zone 3. The walk meant here goes 10 to the gate at x
        // = 15, arrives at (1, 0, 1) and has 1 left, so 11 in all. The detour through zone 3 would
        // cross two zones diagonally and exceed 50.
        Assert.True(Global.PathFinder.CalculatePathLength(s_below, new(1, 0, 2), 2, out var length));
        Assert.InRange(length, 10, 14);
    }

    /// <summary>Somebody may be met in several zones, and a quest means one of them.</summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 2)]
    [InlineData(2, 2)]
    [InlineData(3, 3)]
    public void Who_stands_in_several_zones_is_found_in_the_one_that_is_meant(int meant, int found)
    {
        Add(2, Node("here", new(2, 0, 2)) with { _specialNodeID = 5 });
        Add(3, Node("there", new(3, 0, 3)) with { _specialNodeID = 5 });
        Prepare(1);
        // The X of each place equals its zone number, so one value tells which node was found.
        // Zones 0 and 1 hold no such node, and the answer falls back to zone 2.
        Assert.True(Global.PathFinder.GetSpecialNodePosition(5, meant, out var zone, out var place));
        Assert.Equal((found, (float)found), (zone, place.X));
    }

    private static List<Vector3> Way(Vector3 from, Vector3 to, int zone) => Global.PathFinder.CalculatePath(from, to, zone);

    private static void Prepare(int zone) => Global.PathFinder.PreparePathData(eWorldType.Town, zone, 0);

    private static void BuildGround(bool gap)
    {
        // 40 cells of 0.5 make the 20 units. Cells that the loop does not set stay blocked, and
        // they are the wall: rows 19 and 20, open only for x above 28 and only if a gap is wanted.
        var grid = new NavigationGrid(Vector2.Zero, 0.5f, 40, 40);
        for (var z = 0; z < 40; z++)
            for (var x = 0; x < 40; x++)
                if (z is not (19 or 20) || gap && x > 28) grid[x, z] = 0;
        Scenes.Active.Navigation = grid;
    }
}
