namespace TBL.ClientOnlyTable;

/// <summary>How a language is called.</summary>
[Sheet]
public sealed partial class LocalLanguage
{
    /// <summary>A language, as the engine's system-language value.</summary>
    [Key] public readonly int National;
    /// <summary>Word id of the language's name.</summary>
    public readonly int LanguageName;
}
