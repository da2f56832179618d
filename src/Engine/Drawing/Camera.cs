namespace Engine;

/// <summary>Looks along its forward axis and draws the layers of its mask, to the window or to a texture.</summary>
public sealed class Camera : Component
{
}
