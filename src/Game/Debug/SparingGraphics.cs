using System.Drawing;
using System.Diagnostics;
using Engine.Backend;

namespace Game;

/// <summary>
/// Draws a picture a second to the window. A test that plays by names and places needs no more, and without a graphics card pictures are
/// what costs most. On a busy machine it draws fewer still, so that the game goes on between them.
/// </summary>
public sealed class SparingGraphics(IGraphics device) : IGraphics
{
    private const double SecondsBetween = 1;

    /// <summary>How much longer than a picture takes the next one waits.</summary>
    private const double Patience = 9;

    private readonly Stopwatch _sinceLast = Stopwatch.StartNew();
    private long _frame = -1;
    private double _pause = SecondsBetween;
    private bool _isPictureDue;
    private bool _isPictureWanted;
    private bool _draws;

    public string DeviceName => device.DeviceName;

    public bool ShowsWindow => Draws(null);

    /// <summary>Draws this frame, whenever the last one was drawn.</summary>
    public void DrawNow() => _isPictureWanted = true;

    public bool Supports(string shader) => device.Supports(shader);

    public void Begin(View view)
    {
        _draws = Draws(view.Target);
        if (_draws) device.Begin(view);
    }

    public void Draw(in DrawItem item)
    {
        if (_draws) device.Draw(item);
    }

    public void DrawSky(Material material)
    {
        if (_draws) device.DrawSky(material);
    }

    public void Fill(Texture source, RenderTexture? target, Material material)
    {
        if (Draws(target)) device.Fill(source, target, material);
    }

    public void Copy(RenderTexture from, RenderTexture? to, Size shift = default)
    {
        if (Draws(to)) device.Copy(from, to, shift);
    }

    public void CopyDepth(RenderTexture from, RenderTexture to) => device.CopyDepth(from, to);

    public void Forget(Texture texture) => device.Forget(texture);

    public void Forget(Mesh mesh) => device.Forget(mesh);

    public void Forget(SkinnedMeshRenderer body) => device.Forget(body);

    public void Forget(DrawList list) => device.Forget(list);

    /// <summary>What is drawn elsewhere is often drawn once and used for long.</summary>
    private bool Draws(RenderTexture? target)
    {
        if (Clock.FrameNumber != _frame)
        {
            _frame = Clock.FrameNumber;
            var passed = _sinceLast.Elapsed.TotalSeconds;
            if (_isPictureDue) _pause = Math.Max(SecondsBetween, Patience * passed);
            _isPictureDue = _isPictureWanted || passed >= _pause;
            _isPictureWanted = false;
            if (_isPictureDue) _sinceLast.Restart();
        }
        return _isPictureDue || target != null;
    }
}
