namespace TBL.WorldMap;

/// <summary>A chapter of a world.</summary>
[Sheet]
public sealed partial class Chapter
{
    [Key] public readonly short ChapterID;
    public readonly short WorldID;
    public readonly int Title;
    public readonly short Priority;
    public readonly int ClearQuestID;
}
