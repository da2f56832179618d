/*
 * Checks the number helpers in Maths against values that can be worked out by hand: comparison,
 * angles, damping, curves, paths, dice and text hashes. The tests stand alone and need no host.
 * Dice is the exception with shared state, so its test sets the seed before it compares draws.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests;

public sealed class NumberTests
{
    /// <summary>
    /// The tolerance grows with the numbers: 100 apart is near at a billion, while 0.00001 is too
    /// much at one. Around zero only the very tiniest values pass.
    /// </summary>
    [Theory]
    [InlineData(1, 1.0000005f, true)]
    [InlineData(1, 1.00001f, false)]
    [InlineData(1e9f, 1.0000001e9f, true)]
    [InlineData(0, 1e-44f, true)]
    [InlineData(0, 1e-40f, false)]
    public void NearAllowsForRoundingOnly(float a, float b, bool near) => Assert.Equal((near, near), (a.Near(b), b.Near(a)));

    /// <summary>
    /// Results are not brought back into the circle: from 350 to 10, half way is 360, and a factor
    /// of 3 stops at 370.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(10, 350, -20)]
    [InlineData(0, 180, 180)]
    [InlineData(-720, 90, 90)]
    public void AnglesGoTheShortestWay(float from, float to, float way)
    {
        Assert.Equal(way, Angles.Difference(from, to));
        Assert.Equal(from + way / 2, Angles.Lerp(from, to, 0.5f));
        Assert.Equal(from + way, Angles.Lerp(from, to, 3));
    }

    [Fact]
    public void DampingFollowsItsFormula()
    {
        var velocity = 0f;
        // The numbers fit a rate of 2 / 0.5 = 4 and a decay of about 0.67031 for the step of 0.1:
        // 1 - 1.4 * 0.67031 = 0.061562, with a velocity of 1.6 * 0.67031 = 1.0725.
        Assert.Equal(0.061562f, Damp.To(0, 1, ref velocity, 0.5f, 0.1f), 5);
        Assert.Equal(1.0725f, velocity, 4);

        // What would fly past the goal stops there.
        velocity = 100;
        Assert.Equal((1f, 0f), (Damp.To(0.9f, 1, ref velocity, 0.5f, 0.1f), velocity));

        var turning = 0f;
        // The short way from 350 to 10 leads up to 370, not down through 180.
        Assert.InRange(Damp.ToAngle(350, 10, ref turning, 0.3f, 0.1f), 350, 370);
    }

    [Fact]
    public void CurvesBendBetweenTheirKeysAndHoldTheirEnds()
    {
        // The keys are given out of order on purpose; before the first and after the last, the end
        // values hold.
        var lines = new Curve((1, 2), (0, 0), (3, 2));
        Assert.Equal([0, 0, 1, 2, 2, 2], new[] { -1, 0, 0.5f, 1, 2, 9 }.Select(lines.At));
        // Zero slopes at both keys give a smooth step: a quarter of the way is 3/16 - 2/64 =
        // 0.15625, and times 4 that is 0.625.
        var flat = new Curve(new CurveKey(0, 0, 0, 0), new CurveKey(2, 4, 0, 0));
        Assert.Equal([0.625f, 2, 3.375f], new[] { 0.5f, 1, 1.5f }.Select(flat.At));
        Assert.Equal(0, new Curve(Array.Empty<CurveKey>()).At(1));
    }

    [Fact]
    public void PathsPassTheirPointsAtAnEvenSpeed()
    {
        var path = new BezierPath([Vector3.Zero, new(1, 0, 0), new(10, 0, 0)]);
        Assert.Equal(10, path.Length, 3);
        // The middle point lies at 1, not at 5, so half way giving 5 shows that distance counts
        // and not the number of points. Values outside 0 to 1 stop at the ends.
        Assert.Equal([0f, 2.5f, 5, 7.5f, 10], new[] { -1, 0.25f, 0.5f, 0.75f, 2 }.Select(at => path.At(at).X), (a, b) => MathF.Abs(a - b) < 0.02f);
        Assert.Equal(Vector3.UnitX, path.Direction(0.5f));

        var bend = new BezierPath([Vector3.Zero, new(0, 0, 5), new(5, 0, 5)]);
        Assert.True(Vector3.Distance(new Vector3(0, 0, 5), bend.At(0.5f)) < 0.01f);
        // The straight legs add up to 10; a curve through the same points can only be longer.
        Assert.InRange(bend.Length, 10, 11.5f);
    }

    [Fact]
    public void DiceRepeatForASeedAndKeepTheirBounds()
    {
        Dice.Seed(7);
        var first = Draw();
        Assert.NotEqual(first, Draw());
        Dice.Seed(7);
        Assert.Equal(first, Draw());

        var whole = Enumerable.Range(0, 1000).Select(_ => Dice.Range(-1, 2)).ToArray();
        // The upper bound is left out, and a thousand draws are plenty to meet all three values.
        Assert.Equal([-1, 0, 1], whole.Distinct().Order());
        Assert.Equal(5, Dice.Range(5, 5));
        // The span is wider than an int can hold, so a plain subtraction would overflow.
        Assert.InRange(Dice.Range(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);

        // Evenly filled, half the points lie outside 0.79 of the radius.
        var radii = Enumerable.Range(0, 4000).Select(_ => Dice.InsideSphere().Length()).ToArray();
        Assert.InRange(radii.Max(), 0.9f, 1.00001f);
        // Half the volume lies within 0.7937 of the radius, as its cube is 0.5; about 2000 of 4000
        // are expected, with room for chance.
        Assert.InRange(radii.Count(radius => radius > 0.7937f), 1850, 2150);

        static (int, float, Vector3) Draw() => (Dice.Range(0, 1000000), Dice.Range(0f, 1), Dice.InsideSphere());
    }

    /// <summary>Published values of the hash, and one that only counts when text is read as UTF-8.</summary>
    [Theory]
    [InlineData("", 0x811C9DC5)]
    [InlineData("a", 0xE40C292C)]
    [InlineData("foobar", 0xBF9CF968)]
    [InlineData("한", 0x87DBAF51)]
    public void TextHashesAreTheSameEverywhere(string text, uint hash) => Assert.Equal(unchecked((int)hash), TextHash.Of(text));
}
