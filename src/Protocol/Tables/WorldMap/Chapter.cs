namespace TBL.WorldMap;

/// <summary>A chapter of a world.</summary>
[Sheet]
public sealed partial class Chapter
{
    [Key] public readonly short ChapterID;
    public readonly short WorldID; // the world that holds the chapter
    public readonly int Title; // text id of the chapter's name
    public readonly short Priority;
    public readonly int ClearQuestID; // quest whose completion opens the chapter
}
