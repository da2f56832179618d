namespace Engine.Text;

/// <summary>A character with what tags say of it.</summary>
internal struct Mark
{
    public int Character;
    /// <summary>Its place in the text as it was written.</summary>
    public int Source;
    public bool Bold;
    /// <summary>Four bytes, red first; 0 for the label's colour.</summary>
    public uint Color;
    /// <summary>The number of its link among the text's links, −1 outside links.</summary>
    public short Link;
    public Sprite? Sprite;
}
