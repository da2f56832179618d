namespace Engine;

/// <summary>Advances all running tweens.</summary>
public sealed class TweenSystem
{
    internal void Advance() { }
}
