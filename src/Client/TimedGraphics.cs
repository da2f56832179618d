/*
 * Stands between the program and a drawing device, passes calls on unchanged and gathers what
 * drawing costs. One stopwatch runs only during the drawing calls, so Spent is a sum over them. It
 * is never set back to zero here, so a reader has to compare two readings, whereas Draws and
 * Triangles can be set back from outside.
 */
using System.Drawing;
using System.Diagnostics;
using Engine;
using Engine.Backend;

namespace Client;

/// <summary>Adds up the time that a device takes to draw, and what it draws.</summary>
internal sealed class TimedGraphics(IGraphics device) : IGraphics
{
    private readonly Stopwatch _watch = new();

    public TimeSpan Spent => _watch.Elapsed;

    public int Draws { get; set; }

    public int Triangles { get; set; }

    public string DeviceName => device.DeviceName;

    public bool ShowsWindow => device.ShowsWindow;

    public bool Supports(string shader) => device.Supports(shader);

    public void Begin(View view)
    {
        _watch.Start();
        device.Begin(view);
        _watch.Stop();
    }

    public void Draw(in DrawItem item)
    {
        _watch.Start();
        device.Draw(item);
        _watch.Stop();
        Draws++;
        // Three indices make a triangle: a part with 36 adds 12. An item without a list must have
        // a mesh, or this line throws.
        Triangles += (item.List?.Commands[item.Part].IndexCount ?? item.Mesh!.Triangles[item.Part].Length) / 3;
    }

    public void DrawSky(Material material)
    {
        _watch.Start();
        device.DrawSky(material);
        _watch.Stop();
    }

    public void Fill(Texture source, RenderTexture? target, Material material)
    {
        _watch.Start();
        device.Fill(source, target, material);
        _watch.Stop();
    }

    public void Copy(RenderTexture from, RenderTexture? to, Size shift = default)
    {
        _watch.Start();
        device.Copy(from, to, shift);
        _watch.Stop();
    }

    public void CopyDepth(RenderTexture from, RenderTexture to)
    {
        _watch.Start();
        device.CopyDepth(from, to);
        _watch.Stop();
    }

    /// <summary>
    /// Passed on without the stopwatch, so letting go of things does not count in Spent.
    /// </summary>
    public void Forget(Texture texture) => device.Forget(texture);

    public void Forget(Mesh mesh) => device.Forget(mesh);

    public void Forget(SkinnedMeshRenderer body) => device.Forget(body);

    public void Forget(DrawList list) => device.Forget(list);
}
