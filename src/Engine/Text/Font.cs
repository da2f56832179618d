namespace Engine.Text;

/// <summary>A font in two weights. What it cannot show comes from its fallbacks, asked in order.</summary>
public sealed class Font : EngineObject
{
    private static Font? s_default;

    private readonly FontFile _regular;
    private readonly FontFile _bold;

    /// <param name="bold">The heavier face; without one the regular face serves for both.</param>
    public Font(byte[] regular, byte[]? bold = null)
        : this(new FontFile(regular), bold is null ? null : new FontFile(bold))
    {
    }

    internal Font(FontFile regular, FontFile? bold) => (_regular, _bold) = (regular, bold ?? regular);

    /// <summary>The font of labels that name none.</summary>
    public static Font Default
    {
        get => s_default.Live() ?? (s_default = Assets.Load<Font>("UI_New/Fonts/Main") ?? SystemFonts.Load());
        set => s_default = value;
    }

    /// <summary>Asked in order for characters that this font has not.</summary>
    public List<Font> Fallbacks { get; } = [];

    /// <summary>From the baseline to the top of a line, as a fraction of the font size.</summary>
    public float Ascent => _regular.Ascent;

    /// <summary>From the baseline down to the bottom of a line, as a fraction of the font size.</summary>
    public float Descent => _regular.Descent;

    /// <summary>From one baseline to the next, as a fraction of the font size.</summary>
    public float LineHeight => _regular.Ascent + _regular.Descent + _regular.LineGap;

    public bool Has(int character) => _regular.GlyphOf(character) != 0;

    /// <summary>The face and glyph that show a character; the own face's mark for unknown ones when no font has it.</summary>
    internal FontFile Find(int character, bool bold, out int glyph)
    {
        if (TryFind(character, bold, out var face, out glyph)) return face;
        foreach (var fallback in Fallbacks)
            if (fallback && fallback.TryFind(character, bold, out face, out glyph)) return face;
        return bold ? _bold : _regular;
    }

    private bool TryFind(int character, bool bold, out FontFile face, out int glyph)
    {
        face = bold ? _bold : _regular;
        glyph = face.GlyphOf(character);
        return glyph != 0;
    }
}
