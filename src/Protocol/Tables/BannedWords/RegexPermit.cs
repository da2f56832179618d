namespace TBL.BannedWords;

/// <summary>An expression for characters that names or chat may hold.</summary>
[Sheet]
public sealed partial class RegexPermit
{
    [Key] public readonly string RegexPattern;
    public readonly bool IsUseName;
    public readonly bool IsUseChat;
}
