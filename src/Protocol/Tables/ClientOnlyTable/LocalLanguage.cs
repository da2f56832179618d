namespace TBL.ClientOnlyTable;

/// <summary>How a language is called.</summary>
[Sheet]
public sealed partial class LocalLanguage
{
    [Key] public readonly int National;
    public readonly int LanguageName;
}
