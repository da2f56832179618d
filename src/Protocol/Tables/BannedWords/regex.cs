namespace TBL.BannedWords;

/// <summary>An expression that no text of a player may hold.</summary>
[Sheet]
public sealed partial class regex
{
    [Key] public readonly string text; // one banned-word regular expression
}
