namespace TBL.WorldMap;

/// <summary>A chapter of a world.</summary>
[Sheet]
public sealed partial class Chapter
{
    [Key] public readonly short ChapterID;
    /// <summary>The world that holds the chapter.</summary>
    public readonly short WorldID;
    /// <summary>Text id of the chapter's name.</summary>
    public readonly int Title;
    public readonly short Priority;
    /// <summary>Quest whose completion opens the chapter.</summary>
    public readonly int ClearQuestID;
}
