/*
 * Turns laid-out glyphs, inline sprites and underlines into quads of a Shape, one line at a time.
 * Glyphs are placed in whole picture pixels and scaled back to canvas units, while sprites keep
 * their unrounded place. Shape.Use picks the page or texture before each quad is added.
 */
using System.Numerics;
using Engine.Text;
using Maths;

namespace Engine.UI;

/// <summary>Places glyph pictures so that their pixels fall on the screen's.</summary>
internal readonly ref struct TextPainter(Shape shape, Glyphs glyphs, float pixelsPerUnit, float fontSize, Color color)
{
    private readonly int _pixels = Glyphs.PixelsFor(fontSize * pixelsPerUnit);
    private readonly uint _color = color.ToBytes();

    /// <summary>Canvas units to a pixel of a glyph; more than the screen's when a very large text is stretched.</summary>
    private float Unit => fontSize / _pixels;

    public void Add(ReadOnlySpan<Glyph> line, Vector2 origin)
    {
        // When a glyph pixel is within 13% of a screen pixel, the screen's is used, so that
        // pictures map one to one. Font size 20 at 1.5 pixels per unit wants 30; a picture size of
        // 28 gives 1.07 and still snaps.
        var unit = MathF.Abs(Unit * pixelsPerUnit - 1) < 0.13f ? 1 / pixelsPerUnit : Unit;
        var baseline = MathF.Round(origin.Y / unit);
        foreach (ref readonly var glyph in line)
        {
            if (glyph.Mark.Sprite.Live() is { } sprite)
            {
                AddSprite(sprite, origin + new Vector2(glyph.X, -fontSize * 0.22f), glyph.Advance);
                continue;
            }
            var x = (origin.X + glyph.X) / unit;
            var picture = glyphs.Find(glyph.Face, glyph.Id, _pixels, x);
            if (picture.Size == Vector2.Zero) continue;
            shape.Use(picture.Part.Page);
            // The quad starts on a whole pixel; the fraction of x reaches only Find above.
            var left = MathF.Floor(x) + picture.Offset.X;
            var top = baseline - picture.Offset.Y;
            shape.AddQuad(
                new Vector2(left, top - picture.Size.Y) * unit, new Vector2(left + picture.Size.X, top) * unit,
                picture.Part.UvMin, picture.Part.UvMax, Tint(glyph.Mark.Color));
        }
    }

    public void AddUnderline(Vector2 origin, float width)
    {
        var white = glyphs.White;
        shape.Use(white.Page);
        // A sixteenth of the font size in whole pixels, never less than one: 24 units at 2 pixels
        // per unit give 3 pixels, or 1.5 units.
        var thickness = MathF.Max(1, MathF.Round(fontSize * pixelsPerUnit / 16)) / pixelsPerUnit;
        var top = MathF.Round((origin.Y - fontSize * 0.12f) * pixelsPerUnit) / pixelsPerUnit;
        shape.AddQuad(new Vector2(origin.X, top - thickness), new Vector2(origin.X + width, top), white.UvMin, white.UvMax, _color);
    }

    private void AddSprite(Sprite sprite, Vector2 min, float width)
    {
        var max = min + new Vector2(width, fontSize * TextLayout.InlineHeight);
        // White with the label's alpha in the top byte, so a sprite keeps its own colours but
        // fades with the text.
        var tint = _color | 0xFFFFFF;
        if (glyphs.TryFind(sprite, out var part))
        {
            shape.Use(part.Page);
            shape.AddQuad(min, max, part.UvMin, part.UvMax, tint);
            return;
        }
        // A sprite without a place on the glyph pages is drawn from its own texture.
        shape.Use(sprite.Texture);
        shape.AddQuad(min, max, sprite.UvMin, sprite.UvMax, tint);
    }

    /// <summary>A tag's colour, as transparent as the label.</summary>
    private uint Tint(uint marked) => marked == 0 ? _color : marked & 0xFFFFFF | (marked >> 24) * (_color >> 24) / 255 << 24;
}
