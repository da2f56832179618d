namespace Engine;

/// <summary>Particles born at one moment: so many seconds into each round.</summary>
public readonly record struct Burst(float Time, Varying Count);
