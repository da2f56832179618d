namespace TBL.BannedWords;

/// <summary>An expression for characters that names or chat may hold.</summary>
[Sheet]
public sealed partial class RegexPermit
{
    [Key] public readonly string RegexPattern;
    public readonly bool IsUseName; // the characters it matches are allowed in names
    public readonly bool IsUseChat; // the characters it matches are allowed in chat text
}
