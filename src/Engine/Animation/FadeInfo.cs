namespace Engine;

/// <summary>A running cross-fade between two states.</summary>
/// <param name="NameHash">Tells the controller's transition; 0 for a fade that code began, and when none runs.</param>
/// <param name="Duration">Seconds, or a share of the left state's length.</param>
/// <param name="Progress">0 to 1.</param>
public readonly record struct FadeInfo(int NameHash, float Duration, bool DurationIsShare, float Progress);
