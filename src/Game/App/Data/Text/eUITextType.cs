namespace Game;

/// <summary>Where a text of a template is looked up.</summary>
public enum eUITextType
{
    None = -1,
    Message = 0,
    Word = 1,
}
