/*
 * Checks where Edges.Stop ends a way that runs into the border of a triangle.
 */
using System.Numerics;

namespace Service.Tests.Fight;

public sealed class EdgesTests
{
    /// <summary>A triangle of 20 metres, whose right side leans.</summary>
    private static readonly Edges s_edges = new([new(0, 0), new(20, 0), new(20, 0), new(0, 20), new(0, 20), new(0, 0)]);

    /// <summary>
    /// A stop keeps 0.6 from the edge: the slanted one is met at (10, 10), and 0.6 / √2 less gives
    /// 9.576. Whoever starts nearer, as at 0.3, is not pushed back.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 8, 5, 8, 5)]
    [InlineData(5, 5, -5, 5, 0.6, 5)]
    [InlineData(5, 5, -5, -5, 0.6, 0.6)]
    [InlineData(0.3, 5, -5, 5, 0.3, 5)]
    [InlineData(0.3, 5, 3, 5, 3, 5)]
    [InlineData(5, 5, 25, 25, 9.576, 9.576)]
    [InlineData(30, 5, 30, -5, 30, -5)]
    public void A_way_stops_before_the_first_edge_that_it_crosses(float x, float z, float toX, float toZ, float stopX, float stopZ)
    {
        var place = s_edges.Stop(new Vector3(x, 1, z), new Vector3(toX, 1, toZ));
        Assert.True(Vector3.Distance(new Vector3(stopX, 1, stopZ), place) < 0.01f, $"The way stops at {place}.");
    }
}
