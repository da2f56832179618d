namespace TBL.BannedWords;

/// <summary>An expression for characters that names or chat may hold.</summary>
[Sheet]
public sealed partial class RegexPermit
{
    [Key] public readonly string RegexPattern;
    /// <summary>The characters it matches are allowed in names.</summary>
    public readonly bool IsUseName;
    /// <summary>The characters it matches are allowed in chat text.</summary>
    public readonly bool IsUseChat;
}
