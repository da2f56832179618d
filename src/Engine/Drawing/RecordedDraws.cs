using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>Draws that cameras repeat each frame until they are removed from them; see <see cref="Camera.Add"/>.</summary>
public sealed class RecordedDraws
{
    private readonly List<Entry> _entries = [];

    /// <summary>Draws a part of a mesh at a place.</summary>
    public void Draw(Mesh mesh, in Matrix4x4 world, Material material, int part = 0) => _entries.Add(new Entry(mesh, null, world, material, part));

    /// <summary>Draws a part of a renderer's mesh once more, as it is posed and placed then, with another material.</summary>
    public void Draw(Renderer renderer, Material material, int part = 0) => _entries.Add(new Entry(null, renderer, default, material, part));

    public void Clear() => _entries.Clear();

    internal void Collect(DrawQueue queue, CameraPass pass)
    {
        foreach (var entry in _entries)
        {
            if (!entry.Material) continue;
            if (entry.Renderer is { ActiveAndEnabled: true } renderer)
                renderer.CollectAgain(queue, entry.Material, pass.LightsOf(renderer), null, entry.Part);
            if (!entry.Mesh) continue;
            ref var item = ref queue.Add(entry.Material, 0);
            item.Mesh = entry.Mesh;
            item.Part = entry.Part;
            item.World = entry.World;
            item.Lights = pass.Lights.Pick(new Bounds(entry.World.Translation, Vector3.One), 0, pass.View.Eye);
        }
    }

    private readonly record struct Entry(Mesh? Mesh, Renderer? Renderer, Matrix4x4 World, Material Material, int Part);
}
