/*
 * Sets up what the drawing tests share: a host on a device that notes what it is told to draw, a
 * camera, and helpers to place things and to draw one frame. A test places its objects, calls
 * DrawFrame and compares the names it returns, which are those of the meshes.
 */
using System.Numerics;

namespace Engine.Tests.Drawing;

/// <summary>A host whose device records, and a camera at the origin that looks along z.</summary>
public abstract class DrawingHost : IDisposable
{
    private protected RecordingGraphics Device { get; } = new();

    protected Host Host { get; }

    protected Camera Camera { get; }

    protected DrawingHost()
    {
        Host = new Host(new HostSettings { Graphics = Device });
        Camera = new SceneObject("Camera").AddComponent<Camera>();
        // Keeps the sky out of the list unless a test asks for it.
        Camera.Clear = ClearKind.Color;
    }

    protected List<string> DrawFrame()
    {
        // The list is the device's own, so the next call empties the one returned before.
        Device.Drawn.Clear();
        Host.Tick();
        return Device.Drawn;
    }

    /// <summary>
    /// Without a material the thing gets one of its own, so that two such things share none.
    /// </summary>
    protected static MeshRenderer Place(string name, Vector3 position, Material? material = null, int layer = 0)
    {
        var renderer = new SceneObject(name) { Layer = layer }.AddComponent<MeshRenderer>();
        renderer.Transform.Position = position;
        renderer.SharedMaterial = material.Live() ?? new Material("Lit");
        renderer.Mesh = new Mesh
        {
            Name = name,
            Vertices = [new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)],
            Triangles = [[0, 1, 2]],
        };
        return renderer;
    }

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }
}
