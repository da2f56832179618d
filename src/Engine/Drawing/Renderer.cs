namespace Engine;

/// <summary>Draws the frame: cameras by depth, overlays, immediate shapes.</summary>
public sealed class Renderer
{
    internal void Draw() { }

    internal void Present() { }
}
