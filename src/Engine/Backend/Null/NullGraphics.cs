using System.Drawing;

namespace Engine.Backend.Null;

/// <summary>Draws nothing, and remembers how much it would have been.</summary>
public sealed class NullGraphics : IGraphics
{
    /// <summary>Items drawn since this was last set to 0.</summary>
    public int Drawn { get; set; }

    /// <summary>How often the target changed since this was last set to 0.</summary>
    public int Views { get; set; }

    public string DeviceName => "none";

    public bool Supports(string shader) => ShaderSource.Find(shader).Known;

    public void Begin(View view) => Views++;

    public void Draw(in DrawItem item) => Drawn++;

    public void DrawSky(Material material) { }

    public void Fill(Texture source, RenderTexture? target, Material material) { }

    public void Copy(RenderTexture from, RenderTexture? to, Size shift = default) { }

    public void CopyDepth(RenderTexture from, RenderTexture to) { }

    public void Forget(Texture texture) { }

    public void Forget(Mesh mesh) { }

    public void Forget(SkinnedMeshRenderer body) { }

    public void Forget(DrawList list) { }
}
