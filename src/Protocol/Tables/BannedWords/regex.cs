namespace TBL.BannedWords;

/// <summary>An expression that no text of a player may hold.</summary>
[Sheet]
public sealed partial class regex
{
    /// <summary>One banned-word regular expression.</summary>
    [Key] public readonly string text;
}
