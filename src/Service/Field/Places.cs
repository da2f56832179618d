using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Judges what clients say about places.</summary>
internal static class Places
{
    private const float Farthest = 1_000_000;

    /// <summary>Whether it is a place at all: not <see cref="Position.MinValue"/>, and no nonsense.</summary>
    public static bool IsSound(Position place) => IsSound(place.position) && float.IsFinite(place.radY);

    // Also false for numbers that are none.
    public static bool IsSound(Vector3 point) => Math.Abs(point.X) < Farthest && Math.Abs(point.Y) < Farthest && Math.Abs(point.Z) < Farthest;
}
