/*
 * Simulates a walker in fixed ticks: StepAside.Lead turns the wish to go straight into a
 * direction, and the test moves the place and plays the obstacle. One test bounds the time to
 * arrive, the other expects IsInVain once progress stops.
 */
using System.Numerics;

namespace Game.Tests.World;

/// <summary>Somebody walks by itself at 5 metres a second to a place behind a thing that no way knows of.</summary>
public sealed class StepAsideTests
{
    private const float Tick = 1 / 60f, Speed = 5;
    private static readonly Vector3 s_goal = new(0, 0, 10);

    /// <summary>
    /// The straight way takes 9.8 / 5 = 1.96 s, so 2.1 leaves no room for a detour where there is
    /// no wall.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 2.1f)]
    [InlineData(0.7f, 0, 4)]
    [InlineData(0.7f, 0.6f, 4)]
    [InlineData(2.5f, 1, 8)]
    public void It_gets_there_around_whatever_stands_in_the_way(float halfWidth, float aside, float mostSeconds)
    {
        var (place, walk, seconds) = (Vector3.Zero, new StepAside(), 0f);
        while (Vector3.Distance(place, s_goal) > 0.2f)
        {
            var step = Vector3.Normalize(walk.Lead(s_goal - place, Tick)) * Speed * Tick;
            // A wall across the way, along which one slides.
            if (MathF.Abs(place.X + step.X - aside) < halfWidth && place.Z <= 5 && place.Z + step.Z > 5) step.Z = 0;
            place += step;
            Assert.True((seconds += Tick) < mostSeconds, $"After {seconds:F1} s it stands at {place}.");
            Assert.False(walk.IsInVain);
        }
    }

    [Fact]
    public void It_gives_up_where_nothing_leads_further()
    {
        var (place, walk, seconds) = (Vector3.Zero, new StepAside(), 0f);
        for (; !walk.IsInVain; seconds += Tick)
        {
            var step = Vector3.Normalize(walk.Lead(s_goal - place, Tick)) * Speed * Tick;
            // Steps ending within 3 m of the goal are dropped whole, so there is no sliding here
            // as along the wall.
            if (Vector3.Distance(place + step, s_goal) > 3) place += step;
            Assert.True(seconds < 15, $"It still runs about at {place}.");
        }
        Assert.InRange(Vector3.Distance(place, s_goal), 3, 8);
    }
}
