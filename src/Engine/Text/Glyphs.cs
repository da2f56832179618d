using System.Drawing;
using System.Numerics;

namespace Engine.Text;

/// <summary>Draws glyphs and small sprites onto the <see cref="Pages"/> once, when they are first shown.</summary>
internal sealed class Glyphs
{
    /// <summary>A glyph may begin at so many places between two pixels, which keeps the distances in a word even.</summary>
    private const int Shifts = 4;
    private const int LargestPixels = 160;

    /// <summary>Pictures beyond this share stay in their own textures: a full bag must not push out the texts.</summary>
    private const int SpriteRoom = Pages.Room / 3;

    private readonly Pages _pages = new();
    private readonly Dictionary<(FontFile Face, int Glyph, int PixelsAndShift), GlyphPicture> _glyphs = [];
    private readonly Dictionary<Sprite, PagePart> _sprites = [];
    private readonly OutlineRaster _raster = new();
    private PagePart _white;
    private int _spritePixels;
    private byte[] _coverage = new byte[4096];
    private uint[] _pixels = new uint[4096];

    public Glyphs() => _pages.Emptied += () =>
    {
        _glyphs.Clear();
        _sprites.Clear();
        _spritePixels = 0;
        _white = default;
    };

    public int Generation => _pages.Generation;

    /// <summary>A white spot for plain rectangles.</summary>
    public PagePart White
    {
        get
        {
            if (_white.Page == null) _white = _pages.Add(1, 1, [uint.MaxValue]);
            return _white;
        }
    }

    public void Upload() => _pages.Upload();

    /// <inheritdoc cref="Pages.Tidy"/>
    public void Tidy() => _pages.Tidy();

    /// <summary>The size in pixels at which glyphs are drawn for a wish; very large ones are stretched.</summary>
    public static int PixelsFor(float wish) => Math.Clamp((int)MathF.Round(wish), 4, LargestPixels);

    /// <summary>The picture of a glyph whose pen stands at <paramref name="x"/>, of which only the part after the dot matters.</summary>
    public GlyphPicture Find(FontFile face, int glyph, int pixels, float x)
    {
        var shift = (int)((x - MathF.Floor(x)) * Shifts) & (Shifts - 1);
        var key = (face, glyph, pixels * Shifts + shift);
        if (_glyphs.TryGetValue(key, out var found)) return found;
        // Drawing may empty all pages: the entry belongs into what is there afterwards.
        var drawn = Draw(face, glyph, pixels, (float)shift / Shifts);
        _glyphs[key] = drawn;
        return drawn;
    }

    /// <summary>The part of a page that shows the sprite; false for large sprites, for those that only the device holds, and once there are many.</summary>
    public bool TryFind(Sprite sprite, out PagePart part)
    {
        if (_sprites.TryGetValue(sprite, out part)) return part.Page != null;
        var area = sprite.Rectangle;
        var (width, height) = ((int)area.Width, (int)area.Height);
        if (Pages.Fits(width, height) && _spritePixels + width * height <= SpriteRoom)
        {
            Grow(width * height);
            if (sprite.Texture.TryCopy(new Rectangle((int)area.X, (int)area.Y, width, height), _pixels))
            {
                _spritePixels += width * height;
                part = _pages.Add(width, height, _pixels);
            }
        }
        _sprites[sprite] = part;
        return part.Page != null;
    }

    private GlyphPicture Draw(FontFile face, int glyph, int pixels, float shift)
    {
        if (!face.TryGetBox(glyph, out var min, out var max)) return default;
        var left = (int)MathF.Floor(min.X * pixels + shift);
        var top = (int)MathF.Floor(-max.Y * pixels);
        var width = (int)MathF.Ceiling(max.X * pixels + shift) - left;
        var height = (int)MathF.Ceiling(-min.Y * pixels) - top;
        if (width <= 0 || height <= 0) return default;
        Grow(width * height);

        _raster.Begin(width, height);
        face.Draw(glyph, pixels, new Vector2(shift - left, -top), _raster);
        _raster.Finish(_coverage);
        for (var i = 0; i < width * height; i++) _pixels[i] = (uint)_coverage[i] << 24 | 0xFFFFFF;
        return new GlyphPicture(_pages.Add(width, height, _pixels), new Vector2(left, top), new Vector2(width, height));
    }

    private void Grow(int pixels)
    {
        if (_pixels.Length >= pixels) return;
        _coverage = new byte[pixels * 2];
        _pixels = new uint[pixels * 2];
    }
}
