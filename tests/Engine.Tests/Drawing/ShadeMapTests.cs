/*
 * Checks which boxes a tower's shadow may fall on, with a hand-made light matrix.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Drawing;

public sealed class ShadeMapTests
{
    /// <summary>A tower of six metres, and the sun half-way up the sky above x.</summary>
    [Theory]
    [InlineData(-4, 0, true)]
    [InlineData(4, 0, false)]
    [InlineData(-9, 0, false)]
    [InlineData(3, 7, false)]
    public void ShadowsFallBehindWhatStandsInTheLight(float x, float height, bool isShaded)
    {
        const float Scale = 1 / 20f;
        var map = new ShadeMap();
        // The matrix maps x to (x - y) / 20, so the tower covers -6.5 to 0.5. A box at x -4 lies
        // within that; (3, 7) does too, but above the tower's top.
        map.Begin(new Matrix4x4 { M11 = Scale, M21 = -Scale, M32 = Scale, M44 = 1 });
        map.Add(new Bounds(new Vector3(0, 3, 0), new Vector3(0.5f, 3, 0.5f)));
        Assert.Equal(isShaded, map.MayFallOn(new Bounds(new Vector3(x, height, 0), new Vector3(1, 0, 1))));
    }
}
