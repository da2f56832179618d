namespace Game;

/// <summary>The wave that pulses share.</summary>
internal static class Pulse
{
    private const float ShortestCycle = 0.01f;

    /// <summary>0 at the beginning and end of each cycle, 1 half-way.</summary>
    public static float At(float seconds, float cycle) => 0.5f - 0.5f * MathF.Cos(MathF.Tau * seconds / MathF.Max(ShortestCycle, cycle));
}
