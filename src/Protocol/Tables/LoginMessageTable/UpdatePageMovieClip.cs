namespace TBL.LoginMessageTable;

/// <summary>What the download page offers to watch or play.</summary>
[Sheet]
public sealed partial class UpdatePageMovieClip
{
    [Key] public readonly int ID;
    /// <summary>The content the row dresses, by the download page's content kinds.</summary>
    public readonly byte MovieType;
    /// <summary>Login-message id of the content button's label.</summary>
    public readonly int ButtonText;
    /// <summary>The UI language the row serves, as a value of the platform's language enumeration (English is 10).</summary>
    public readonly int National;
    /// <summary>Play a video chosen at random from ClipURL instead of the first.</summary>
    public readonly bool isRandomPlay;
    /// <summary>Web addresses of videos, or the names of those that the game brings along.</summary>
    [Length(4)] public readonly string[] ClipURL;
}
