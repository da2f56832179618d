namespace Engine;

/// <summary>A component that the animation system moves on once a frame.</summary>
internal interface IAnimated
{
    void Advance(float seconds);
}
