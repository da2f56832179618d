namespace ContentCompiler.Tables;

/// <summary>
/// A language that tables are made in. Texts are written in English with the others behind it, "Sword // 검"; English stands in
/// for a translation that is missing.
/// </summary>
internal sealed class Language(string name, int position)
{
    private const string Separator = " // ";

    /// <summary>English first.</summary>
    public static readonly Language[] All = [new("English", 0), new("Korean", 1)];

    /// <summary>The folder of the language's tables.</summary>
    public string Name => name;

    public static bool IsTranslated(string text) => text.Contains(Separator, StringComparison.Ordinal);

    public string Choose(string text)
    {
        if (!IsTranslated(text)) return text;
        var texts = text.Split(Separator);
        return texts[position < texts.Length ? position : 0].Trim();
    }
}
