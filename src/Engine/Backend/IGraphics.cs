using System.Drawing;

namespace Engine.Backend;

/// <summary>The drawing device. It takes up textures, meshes and lists when they are first drawn or have changed.</summary>
public interface IGraphics
{
    /// <summary>What the driver calls the device.</summary>
    string DeviceName { get; }

    /// <summary>False while nobody sees what is drawn to the window.</summary>
    bool ShowsWindow => true;

    bool Supports(string shader);

    /// <summary>Clears the view's target and draws to it from now on.</summary>
    void Begin(View view);

    void Draw(in DrawItem item);

    /// <summary>Draws the sky wherever nothing stands.</summary>
    void DrawSky(Material material);

    /// <summary>Draws a picture over a whole target, or over the window.</summary>
    void Fill(Texture source, RenderTexture? target, Material material);

    /// <summary>Copies a picture to a target of its size, also how far things are in it; or to the window the picture alone.</summary>
    /// <param name="shift"><inheritdoc cref="Camera.Shift" path="/summary"/></param>
    void Copy(RenderTexture from, RenderTexture? to, Size shift = default);

    /// <summary>Copies how far things are from one target to another of its size.</summary>
    void CopyDepth(RenderTexture from, RenderTexture to);

    /// <summary>Frees what the device keeps for something that is no more.</summary>
    void Forget(Texture texture);

    void Forget(Mesh mesh);

    void Forget(SkinnedMeshRenderer body);

    void Forget(DrawList list);
}
