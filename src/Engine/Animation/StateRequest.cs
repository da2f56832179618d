namespace Engine;

/// <summary>What code asked a layer to play; it begins with the next evaluation.</summary>
internal readonly record struct StateRequest(AnimationState State, double StartAt, float Fade, bool FadeIsShare);
