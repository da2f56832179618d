using System.Runtime.InteropServices;

namespace Engine.Text;

/// <summary>
/// Measures a text and breaks it into lines, from the fonts' own measures alone. Glyphs are found once for each text; other widths
/// only break it anew.
/// </summary>
internal sealed class TextLayout
{
    private const int Dots = 3;

    private readonly Markup _markup = new();
    private readonly List<Glyph> _glyphs = [];
    private readonly List<Line> _lines = [];
    private TextStyle _style;
    private string? _text = "";
    private float _brokenAt = float.NaN;

    public IReadOnlyList<string> Links => _markup.Links;

    public ReadOnlySpan<Glyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);

    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The widest line when nothing is wrapped.</summary>
    public float PreferredWidth { get; private set; }

    public float LineHeight => _style.Font.LineHeight * _style.Size * _style.LineSpacing;

    /// <summary>The height of the lines as they are broken now.</summary>
    public float Height => HeightOf(_lines.Count);

    public float HeightOf(int lines) => lines == 0 ? 0 : (_style.Font.Ascent + _style.Font.Descent) * _style.Size + (lines - 1) * LineHeight;

    /// <summary>Takes a text over; true when it or its style is new.</summary>
    public bool Set(string text, in TextStyle style)
    {
        if (_text == text && _style == style) return false;
        (_text, _style) = (text, style);
        _markup.Read(text, style.Tags, style.Bold);
        FindGlyphs();
        _brokenAt = float.NaN;
        Break(float.PositiveInfinity);
        PreferredWidth = 0;
        foreach (var line in _lines) PreferredWidth = MathF.Max(PreferredWidth, line.Width);
        return true;
    }

    private void FindGlyphs()
    {
        _glyphs.Clear();
        foreach (var mark in _markup.Marks) _glyphs.Add(Make(mark));
    }

    private Glyph Make(in Mark mark)
    {
        var glyph = new Glyph { Mark = mark };
        glyph.Face = _style.Font.Find(mark.Character, mark.Bold, out glyph.Id);
        if (mark.Sprite.Live() is { } sprite)
            glyph.Advance = _style.Size * sprite.Rectangle.Width / MathF.Max(1, sprite.Rectangle.Height) * InlineHeight;
        else if (mark.Character != '\n') glyph.Advance = glyph.Face.Advance(glyph.Id) * _style.Size + _style.LetterSpacing;
        return glyph;
    }

    /// <summary>The height of pictures in a text, as a fraction of the font size.</summary>
    public const float InlineHeight = 1.2f;

    /// <summary>Breaks the text so that no line is wider, as far as single characters allow.</summary>
    public void Break(float width)
    {
        if (width == _brokenAt && _lines.Count > 0) return;
        _brokenAt = width;
        _lines.Clear();
        var glyphs = CollectionsMarshal.AsSpan(_glyphs);
        var (start, x) = (0, 0f);
        var (breakAt, breakWidth) = (-1, 0f);
        var (spanAt, spanWidth) = (-1, 0f);
        var inked = 0f;
        for (var i = 0; i < glyphs.Length; i++)
        {
            ref var glyph = ref glyphs[i];
            if (glyph.Mark.Character == '\n')
            {
                glyph.X = x;
                _lines.Add(new Line(start, i + 1, inked));
                (start, x, inked, breakAt, spanAt) = (i + 1, 0, 0, -1, -1);
                continue;
            }
            if (i > start && MayBreak(glyphs[i - 1].Mark.Character, glyph.Mark.Character)) (breakAt, breakWidth) = (i, inked);
            if (i > start && glyphs[i - 1].Mark.Character == '~') (spanAt, spanWidth) = (i, inked);
            if (i > start && glyphs[i - 1].Face == glyph.Face) x += glyph.Face.Between(glyphs[i - 1].Id, glyph.Id) * _style.Size;
            glyph.X = x;
            x += glyph.Advance;
            if (glyph.Mark.Character == ' ') continue;
            // The hair's breadth keeps a text from wrapping in a rectangle that was made to its measure.
            if (x > width + 0.01f && i > start)
            {
                // A span breaks only where its second word would be cut: numbers had better stay together.
                if (breakAt < 0) (breakAt, breakWidth) = spanAt < 0 ? (i, inked) : (spanAt, spanWidth);
                _lines.Add(new Line(start, breakAt, breakWidth));
                i = breakAt - 1;
                (start, x, inked, breakAt, spanAt) = (breakAt, 0, 0, -1, -1);
                continue;
            }
            inked = x;
        }
        _lines.Add(new Line(start, glyphs.Length, inked));
    }

    /// <summary>Ends a line early with three dots, so that it is no wider than this.</summary>
    public void Shorten(int lineIndex, float width)
    {
        var line = _lines[lineIndex];
        var dot = Make(new Mark { Character = '.', Link = -1, Bold = _style.Bold });
        var end = line.End;
        while (end > line.First && (EndOf(end - 1) + Dots * dot.Advance > width || _glyphs[end - 1].Mark.Character is ' ' or '\n')) end--;
        if (end > line.First) dot.Mark = _glyphs[end - 1].Mark with { Character = '.', Sprite = null };
        dot.X = end > line.First ? EndOf(end - 1) : 0;
        _glyphs.RemoveRange(end, _glyphs.Count - end);
        // The sign for three dots stands at half height in some fonts.
        for (var i = 0; i < Dots; i++, dot.X += dot.Advance) _glyphs.Add(dot);
        _lines.RemoveRange(lineIndex, _lines.Count - lineIndex);
        _lines.Add(new Line(line.First, end + Dots, dot.X));
        // The glyphs that were cut off have to be found again for the next width.
        _text = null;
        _brokenAt = float.NaN;
    }

    private float EndOf(int glyph) => _glyphs[glyph].X + _glyphs[glyph].Advance;

    /// <summary>Lines break after blanks, and between characters of scripts that have none.</summary>
    private static bool MayBreak(int before, int after) => before switch
    {
        ' ' => after != ' ',
        '-' => after > ' ',
        _ => IsFree(before) && IsFree(after),
    };

    private static bool IsFree(int character) => character is >= 0x3040 and < 0xA000 or >= 0xFF66 and < 0xFFA0 || character == 0xFFFC;
}
