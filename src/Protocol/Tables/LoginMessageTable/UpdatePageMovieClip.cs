namespace TBL.LoginMessageTable;

/// <summary>What the download page offers to watch or play.</summary>
[Sheet]
public sealed partial class UpdatePageMovieClip
{
    [Key] public readonly int ID;
    public readonly byte MovieType;
    public readonly int ButtonText;
    public readonly int National;
    public readonly bool isRandomPlay;
    [Length(4)] public readonly string[] ClipURL;
}
