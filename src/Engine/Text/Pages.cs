using System.Drawing;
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
    private const int Many = 3;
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
        var place = Reserve(width + Gap * 2, height + Gap * 2);
        var page = _pages[^1];
        var target = page.Changes!.Add(place);
        for (var y = 0; y < place.Height; y++)
        {
            var source = pixels.Slice(Math.Clamp(y - Gap, 0, height - 1) * width, width);
            var row = target.Slice(y * place.Width, place.Width);
            source.CopyTo(row[Gap..]);
            row[0] = source[0];
            row[^1] = source[^1];
        }
        _changed = true;
        var corner = new Vector2(place.X + Gap, place.Y + Gap);
        return new PagePart(page, corner / Side, (corner + new Vector2(width, height)) / Side);
    }

    public static bool Fits(int width, int height) => width > 0 && height > 0 && width <= Side / 4 && height <= Side / 4;

    /// <summary>Has the drawing device take over what was added since the last call.</summary>
    public void Upload()
    {
        if (!_changed) return;
        _changed = false;
        _pages[^1].Update();
    }

    private Rectangle Reserve(int width, int height)
    {
        if (_x + width > Side)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }
        if (_pages.Count == 0 || _y + height > Side) Turn();
        var place = new Rectangle(_x, _y, width, height);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return place;
    }

    /// <summary>Begins a new page.</summary>
    private void Turn()
    {
        Upload();
        if (_pages.Count == Most) Empty();
        _pages.Add(new Texture(Side, Side) { Name = "Page", Changes = new PixelChanges() });
        _x = _y = _rowHeight = 0;
    }

    /// <summary>Empties the pages if they have come to be many: what is shown then takes one or two.</summary>
    public void Tidy()
    {
        if (_pages.Count > Many) Empty();
    }

    private void Empty()
    {
        foreach (var page in _pages) EngineObject.Destroy(page);
        _pages.Clear();
        _changed = false;
        Generation++;
        Emptied?.Invoke();
    }
}
