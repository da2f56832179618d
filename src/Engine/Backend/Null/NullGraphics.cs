namespace Engine.Backend.Null;

/// <summary>Draws nothing.</summary>
public sealed class NullGraphics : IGraphics
{
    public void Forget(Texture texture) { }

    public void Forget(Mesh mesh) { }
}
