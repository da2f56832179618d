using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Judges what clients say about places.</summary>
internal static class Places
{
    /// <summary>The end of the world, a step that no level is wide enough for, and metres a second that nobody reaches.</summary>
    private const float Farthest = 1_000_000, LongestStep = 500, Fastest = 200;

    /// <summary>Whether it is a place at all: not <see cref="Position.MinValue"/>, and no nonsense.</summary>
    public static bool IsSound(Position place) => IsSound(place.position) && float.IsFinite(place.radY);

    /// <summary>Whether somebody can have come from one place to the other since he was last heard of.</summary>
    public static bool IsStep(Vector3 from, Vector3 to) => IsSound(to) && Vector3.DistanceSquared(from, to) < LongestStep * LongestStep;

    public static bool IsSpeed(Vector3 speed) => speed.LengthSquared() < Fastest * Fastest;

    // Also false for numbers that are none.
    public static bool IsSound(Vector3 point) => Math.Abs(point.X) < Farthest && Math.Abs(point.Y) < Farthest && Math.Abs(point.Z) < Farthest;
}
