namespace Engine;

/// <summary>Advances playing timelines.</summary>
public sealed class TimelineSystem
{
    internal void Advance() { }
}
