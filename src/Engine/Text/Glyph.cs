namespace Engine.Text;

/// <summary>A character in its place. X counts from the line's left end, in canvas units.</summary>
internal struct Glyph
{
    public FontFile Face;
    public int Id;
    public Mark Mark;
    public float X;
    public float Advance;
}
