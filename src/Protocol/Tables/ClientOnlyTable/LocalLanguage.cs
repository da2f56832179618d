namespace TBL.ClientOnlyTable;

/// <summary>How a language is called.</summary>
[Sheet]
public sealed partial class LocalLanguage
{
    [Key] public readonly int National; // a language, as the engine's system-language value
    public readonly int LanguageName; // word id of the language's name
}
