using System.Runtime.InteropServices;
using Engine.Backend;

namespace Engine;

/// <summary>
/// A camera that rests sees most things again and again as they are. They are drawn once, and kept as a picture that also knows how far away
/// they stand; a frame then draws only the others over a copy of it.
/// </summary>
internal sealed class StillPicture
{
    /// <summary>For so many frames a thing may not change before it is worth a place in the picture.</summary>
    private const int LeastPatience = 3, MostPatience = 96;

    private readonly HashSet<ulong> _drawn = [];

    /// <summary>Since which frame things have looked as they do now.</summary>
    private Dictionary<ulong, long> _known = [], _knownBefore = [];
    private ulong[] _marks = [];
    private RenderTexture? _picture;
    private ulong _outlook;
    private int _count, _patience;

    /// <summary>The picture as it has to be now; null while too much changes.</summary>
    /// <param name="opaque">So many things at the beginning of the queue cover what is behind them.</param>
    /// <param name="shadows">Changes with the shadows on them.</param>
    public RenderTexture? Find(IGraphics graphics, View view, DrawQueue queue, int opaque, ulong shadows, int width, int height)
    {
        var outlook = Mix(MarkOf(view, shadows), (width, height));
        if (outlook != _outlook)
        {
            (_outlook, _patience) = (outlook, LeastPatience);
            _known.Clear();
            Drop();
            return null;
        }

        Look(view, queue, opaque);
        var (found, newcomers) = Count(opaque);
        if (found < _count)
        {
            // Whatever changes often had better be drawn each time; the others make a new picture at once.
            _patience = Math.Min(_patience * 2, MostPatience);
            Drop();
            newcomers = Count(opaque).Newcomers;
        }
        if (newcomers) Draw(graphics, view, queue, opaque, width, height);
        return _count > 0 ? _picture : null;
    }

    /// <summary>Whether the picture holds what stands at this place of the queue.</summary>
    public bool Holds(int place) => _count > 0 && _drawn.Contains(_marks[place]);

    public void Free()
    {
        EngineObject.DestroyNow(_picture);
        _picture = null;
        Drop();
    }

    private void Drop()
    {
        _drawn.Clear();
        _count = 0;
    }

    private void Look(View view, DrawQueue queue, int opaque)
    {
        if (_marks.Length < opaque) _marks = new ulong[opaque * 2];
        (_known, _knownBefore) = (_knownBefore, _known);
        _known.Clear();
        for (var i = 0; i < opaque; i++)
        {
            var mark = _marks[i] = MarkOf(queue[i], view);
            if (mark != 0) _known[mark] = _knownBefore.TryGetValue(mark, out var first) ? first : Clock.FrameNumber;
        }
    }

    /// <summary>How many things of the picture are there, and whether others have stood still long enough to join them.</summary>
    private (int Found, bool Newcomers) Count(int opaque)
    {
        var (found, newcomers) = (0, false);
        foreach (var mark in _marks.AsSpan(0, opaque))
        {
            if (_drawn.Contains(mark)) found++;
            else newcomers |= HasSettled(mark);
        }
        return (found, newcomers);
    }

    private bool HasSettled(ulong mark) => mark != 0 && Clock.FrameNumber - _known[mark] >= _patience;

    private void Draw(IGraphics graphics, View view, DrawQueue queue, int opaque, int width, int height)
    {
        Drop();
        if (_picture.Live() is not { } picture || picture.Width != width || picture.Height != height)
        {
            Free();
            _picture = new RenderTexture(width, height) { Name = "Still" };
        }
        view.Target = _picture;
        graphics.Begin(view);
        for (var i = 0; i < opaque; i++)
        {
            if (!HasSettled(_marks[i])) continue;
            _drawn.Add(_marks[i]);
            _count++;
            graphics.Draw(queue[i]);
        }
        graphics.DrawSky(Sky.Drawn);
    }

    /// <summary>A number that changes with whatever all things share.</summary>
    private static ulong MarkOf(View view, ulong shadows)
    {
        var mark = Mix(MarkOf(Sky.Drawn), view.ViewProjection);
        if (view.Shadows.Live() is { } map) mark = Mix(mark, (shadows, view.ShadowMatrix, (long)map.Id));
        if (view.Lights.Count > 0) mark = Mix(mark, view.Lights[0]);
        return Mix(mark, (ShaderGlobals.KeywordBits, ShaderGlobals.Properties.Version, DrawQuality.TextureLimit));
    }

    /// <summary>A number that changes with how a thing looks; 0 for what bends all the time.</summary>
    private static ulong MarkOf(in DrawItem item, View view)
    {
        if (item.Body != null || item.Mesh.Live() is not { } mesh) return 0;
        var mark = Mix(MarkOf(item.Material), item.World);
        for (var i = 0; i < LightPick.MostNear && item.Lights.Near(i) >= 0; i++) mark = Mix(mark, view.Lights[item.Lights.Near(i)]);
        return Mix(mark, (mesh.Id, mesh.Version, item.Part, item.ReceivesShadows ? 1 : 0)) | 1;
    }

    private static ulong MarkOf(Material material) => Mix(material.KeywordBits, (material.Id, material.Properties.Version));

    private static ulong Mix<T>(ulong mark, in T value) where T : unmanaged
    {
        foreach (var part in MemoryMarshal.Cast<T, uint>(new ReadOnlySpan<T>(in value))) mark = (mark ^ part) * 0x9E3779B97F4A7C15 ^ mark >> 29;
        return mark;
    }
}
