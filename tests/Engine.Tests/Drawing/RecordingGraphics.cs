/*
 * Stands in for a graphics device and writes down names instead of drawing, so that tests can
 * compare whole frames as lists of strings. Draw and DrawSky write to Drawn, Fill and Copy to
 * Filled, and the remaining calls do nothing.
 */
using System.Drawing;
using Engine.Backend;

namespace Engine.Tests.Drawing;

/// <summary>Remembers by name what a frame drew, in order.</summary>
internal sealed class RecordingGraphics : IGraphics
{
    public List<string> Drawn { get; } = [];

    public List<string> Filled { get; } = [];

    /// <summary>The flat geometry that was drawn last.</summary>
    public DrawList? LastList { get; private set; }

    public string DeviceName => "recording";

    public bool Supports(string shader) => true;

    public void Begin(View view) { }

    public void Draw(in DrawItem item)
    {
        // The shadow material is asked for first, since a shadow's item may carry a mesh whose
        // name would otherwise be recorded.
        Drawn.Add(item.Material.Name == "Shadow" ? "shadow" : item.Mesh != null ? item.Mesh.Name : item.Material.Name);
        // Items without a list leave the last one in place.
        LastList = item.List ?? LastList;
    }

    public void DrawSky(Material material) => Drawn.Add("sky");

    public void Fill(Texture source, RenderTexture? target, Material material) => Filled.Add(material.Name);

    /// <summary>
    /// A shift becomes part of the name, as in "Borrowed by 0 5".
    /// </summary>
    public void Copy(RenderTexture from, RenderTexture? to, Size shift = default) => Filled.Add(shift.IsEmpty ? from.Name : $"{from.Name} by {shift.Width} {shift.Height}");

    public void CopyDepth(RenderTexture from, RenderTexture to) { }

    public void Forget(Texture texture) { }

    public void Forget(Mesh mesh) { }

    public void Forget(SkinnedMeshRenderer body) { }

    public void Forget(DrawList list) { }
}
