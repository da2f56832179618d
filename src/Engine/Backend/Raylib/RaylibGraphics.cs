namespace Engine.Backend.Raylib;

/// <summary>Draws through the drawing library's thin layer over the graphics driver.</summary>
public sealed class RaylibGraphics : IGraphics, IDisposable
{
    public void Forget(Texture texture) { }

    public void Forget(Mesh mesh) { }

    public void Dispose() { }
}
