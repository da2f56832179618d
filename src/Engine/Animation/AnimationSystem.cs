namespace Engine;

/// <summary>Advances animators: states, poses, root motion.</summary>
public sealed class AnimationSystem
{
    internal void Advance() { }
}
