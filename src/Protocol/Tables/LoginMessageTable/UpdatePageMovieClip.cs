namespace TBL.LoginMessageTable;

/// <summary>What the download page offers to watch or play.</summary>
[Sheet]
public sealed partial class UpdatePageMovieClip
{
    [Key] public readonly int ID;
    public readonly byte MovieType; // the content the row dresses, by the download page's content kinds
    public readonly int ButtonText; // login-message id of the content button's label
    public readonly int National; // the UI language the row serves, as a value of the platform's language enumeration (English is 10)
    public readonly bool isRandomPlay; // play a video chosen at random from ClipURL instead of the first
    [Length(4)] public readonly string[] ClipURL; // the addresses of the videos
}
