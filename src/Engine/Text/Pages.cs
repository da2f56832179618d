using System.Numerics;

namespace Engine.Text;

/// <summary>
/// Textures that fill up with glyphs and small sprites as canvases ask for them, so that a whole screen is drawn with very few
/// textures. When too many pages are full, all are emptied and what is still shown is drawn anew.
/// </summary>
internal sealed class Pages
{
    private const int Side = 1024;
    private const int Most = 6;
    private const int Gap = 1;

    /// <summary>The pixels of all pages together.</summary>
    public const int Room = Side * Side * Most;

    private readonly List<Texture> _pages = [];
    private int _x;
    private int _y;
    private int _rowHeight;
    private bool _changed;

    /// <summary>Grows when all pages were emptied: parts found earlier are wrong then.</summary>
    public int Generation { get; private set; }

    public event Action? Emptied;

    /// <summary>Stores a picture of four bytes a pixel; its edge is repeated around it, so that neighbours never shine in.</summary>
    public PagePart Add(int width, int height, ReadOnlySpan<uint> pixels)
    {
        var (left, top) = Reserve(width + Gap * 2, height + Gap * 2);
        var page = _pages[^1];
        var target = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan());
        for (var y = -Gap; y < height + Gap; y++)
        {
            var source = pixels.Slice(Math.Clamp(y, 0, height - 1) * width, width);
            var row = target.Slice((top + Gap + y) * Side + left, width + Gap * 2);
            source.CopyTo(row[Gap..]);
            row[0] = source[0];
            row[^1] = source[^1];
        }
        _changed = true;
        var corner = new Vector2(left + Gap, top + Gap);
        return new PagePart(page, corner / Side, (corner + new Vector2(width, height)) / Side);
    }

    public static bool Fits(int width, int height) => width > 0 && height > 0 && width <= Side / 4 && height <= Side / 4;

    /// <summary>Has the drawing device take over what was added since the last call.</summary>
    public void Upload()
    {
        if (!_changed) return;
        _changed = false;
        var page = _pages[^1];
        page.SetPixels(page.Pixels!);
    }

    private (int X, int Y) Reserve(int width, int height)
    {
        if (_x + width > Side)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }
        if (_pages.Count == 0 || _y + height > Side) Turn();
        var place = (_x, _y);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return place;
    }

    /// <summary>Begins a new page.</summary>
    private void Turn()
    {
        Finish();
        if (_pages.Count == Most) Empty();
        _pages.Add(new Texture(Side, Side, new byte[Side * Side * 4]) { Name = "Page" });
        _x = _y = _rowHeight = 0;
    }

    /// <summary>Has the drawing device take over the last page for good.</summary>
    private void Finish()
    {
        if (_pages.Count == 0) return;
        _pages[^1].IsFinished = _changed = true;
        Upload();
    }

    private void Empty()
    {
        foreach (var page in _pages) EngineObject.Destroy(page);
        _pages.Clear();
        Generation++;
        Emptied?.Invoke();
    }
}
