namespace Engine.Text;

/// <summary>A tag found in a text, from its opening to its closing bracket.</summary>
internal struct Tag
{
    public TagKind Kind;
    public bool Closes;
    public int Start;
    public int End;
    /// <summary>True once its partner was found; tags without one show as text.</summary>
    public bool Valid;
    public uint Color;
    public Sprite? Sprite;
    public string? Link;
}
