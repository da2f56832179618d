using System.Numerics;
using Engine.Text;

namespace Engine.UI;

/// <summary>Base of labels: a text in a font, wrapped and aligned in the rectangle. Its measures are right as soon as it is set.</summary>
public abstract partial class TextGraphic : Graphic, ILayoutWish
{
    private readonly TextLayout _layout = new();
    private string _text = "";
    private Font? _font;
    private float _fontSize = 20;
    private bool _bold;
    private bool _underline;
    private bool _wrap = true;
    private Alignment _alignment = Alignment.UpperLeft;
    private Overflow _overflow;
    private float _lineSpacing = 1;
    private float _letterSpacing;
    private int _visibleCharacters = int.MaxValue;
    private float _pixelsPerUnit;

    public string Text
    {
        get => _text;
        set
        {
            value ??= "";
            if (_text == value) return;
            _text = value;
            Remeasure();
        }
    }

    public Font Font
    {
        get => _font.Live() ?? Font.Default;
        set => Remeasure(ref _font, value);
    }

    /// <summary>Canvas units from one line's top to its bottom, roughly.</summary>
    public float FontSize
    {
        get => _fontSize;
        set => Remeasure(ref _fontSize, value);
    }

    public bool Bold
    {
        get => _bold;
        set => Remeasure(ref _bold, value);
    }

    public bool Underline
    {
        get => _underline;
        set => Repaint(ref _underline, value);
    }

    /// <summary>Breaks lines that are wider than the rectangle.</summary>
    public bool Wrap
    {
        get => _wrap;
        set => Remeasure(ref _wrap, value);
    }

    public Alignment Alignment
    {
        get => _alignment;
        set => Repaint(ref _alignment, value);
    }

    public Overflow Overflow
    {
        get => _overflow;
        set => Repaint(ref _overflow, value);
    }

    /// <summary>Multiplies the distance between lines.</summary>
    public float LineSpacing
    {
        get => _lineSpacing;
        set => Remeasure(ref _lineSpacing, value);
    }

    /// <summary>Added after each character.</summary>
    public float LetterSpacing
    {
        get => _letterSpacing;
        set => Remeasure(ref _letterSpacing, value);
    }

    /// <summary>Shows only so many characters, while the layout stays that of the whole text.</summary>
    public int VisibleCharacters
    {
        get => _visibleCharacters;
        set => Repaint(ref _visibleCharacters, value);
    }

    /// <summary>The characters left after tags were taken out.</summary>
    public int CharacterCount => Shaped.Glyphs.Length;

    /// <summary>The width of the longest line when none is wrapped.</summary>
    public float PreferredWidth => MathF.Ceiling(Shaped.PreferredWidth);

    /// <summary>The height of all lines at the current width.</summary>
    public float PreferredHeight
    {
        get
        {
            var layout = Shaped;
            layout.Break(WrapWidth);
            return MathF.Ceiling(layout.Height);
        }
    }

    /// <summary>Which tags the text may use.</summary>
    private protected abstract Tags TagsInUse { get; }

    private float WrapWidth => _wrap ? Rect.Width : float.PositiveInfinity;

    private TextLayout Shaped
    {
        get
        {
            _layout.Set(_text, new TextStyle(Font, _fontSize, _bold, TagsInUse, _lineSpacing, _letterSpacing));
            return _layout;
        }
    }

    /// <summary>The size that a text would take here, without setting it.</summary>
    public Vector2 Measure(string text, float width = float.PositiveInfinity)
    {
        var layout = Host.Current.Layout.Ruler;
        layout.Set(text, new TextStyle(Font, _fontSize, _bold, TagsInUse, _lineSpacing, _letterSpacing));
        layout.Break(width);
        return new Vector2(MathF.Min(layout.PreferredWidth, width), layout.Height);
    }

    Wish ILayoutWish.GetWish(int axis) => axis == 0 ? new Wish(0, PreferredWidth) : new Wish(0, PreferredHeight);

    private protected void Remeasure()
    {
        Repaint();
        if (ActiveAndEnabled) Host.Current.Layout.MarkAbove(Rect);
    }

    /// <summary>Sets a field that the text's size depends on.</summary>
    private protected void Remeasure<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Remeasure();
    }

    /// <summary>The text as it is shown: broken into lines and shortened if it has to be.</summary>
    private protected TextLayout Arranged
    {
        get
        {
            var layout = Shaped;
            layout.Break(WrapWidth);
            if (_overflow == Overflow.Show || layout.Lines.Length == 0) return layout;
            var last = 1;
            while (last < layout.Lines.Length && layout.HeightOf(last + 1) <= Rect.Height + 0.01f) last++;
            if (last < layout.Lines.Length || layout.Lines[last - 1].Width > Rect.Width + 0.01f) layout.Shorten(last - 1, Rect.Width);
            return layout;
        }
    }

    /// <summary>The left end of a line's baseline in the own space.</summary>
    private protected Vector2 Origin(TextLayout layout, int line)
    {
        var fraction = _alignment.Fraction();
        var top = Rect.Max.Y - (Rect.Height - layout.Height) * fraction.Y;
        return new Vector2(
            Rect.Min.X + (Rect.Width - layout.Lines[line].Width) * fraction.X,
            top - Font.Ascent * _fontSize - line * layout.LineHeight);
    }

    protected override void Paint(Shape shape)
    {
        var layout = Arranged;
        var pen = new TextPainter(shape, Host.Current.Layout.Glyphs, _pixelsPerUnit, _fontSize, Color);
        for (var i = 0; i < layout.Lines.Length; i++)
        {
            var line = layout.Lines[i];
            var end = Math.Min(line.End, _visibleCharacters);
            if (end <= line.First) break;
            var glyphs = layout.Glyphs[line.First..end];
            var origin = Origin(layout, i);
            pen.Add(glyphs, origin);
            if (_underline) pen.AddUnderline(origin, end == line.End ? line.Width : glyphs[^1].X + glyphs[^1].Advance);
        }
    }

    internal override bool Snaps => true;

    private protected override bool Outdated(float pixelsPerUnit) => _pixelsPerUnit != pixelsPerUnit;

    private protected override void Prepare(float pixelsPerUnit) => _pixelsPerUnit = pixelsPerUnit;
}
