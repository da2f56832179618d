namespace Engine;

/// <summary>How long a frame worked; the wait for the next one is not part of it.</summary>
/// <param name="Presenting">The part of it in which the window showed the picture.</param>
public readonly record struct FrameTime(TimeSpan Whole, TimeSpan Presenting);
