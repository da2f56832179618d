namespace Engine.Backend;

/// <summary>The drawing device.</summary>
public interface IGraphics
{
    /// <summary>Frees what the device keeps for a texture or mesh that is no more.</summary>
    void Forget(Texture texture);

    void Forget(Mesh mesh);
}
