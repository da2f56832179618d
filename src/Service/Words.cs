using TBL.Message_UI;

namespace Service;

/// <summary>The words of every language, for pages that players read. The tables by which the service decides hold those of one language only.</summary>
internal sealed class Words(string content)
{
    private readonly Dictionary<string, Word[]> _read = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="language">As clients name it; one that the content lacks gives way to that of the service.</param>
    public Word[] In(string? language)
    {
        if (string.IsNullOrEmpty(language) || !language.All(char.IsAsciiLetter)) return Word.Array_;
        if (_read.TryGetValue(language, out var words)) return words;
        var table = new Loader();
        if (!GameTables.FindFiles(content, language).TryGetValue(table.GetFileName(), out var path)) return Word.Array_;
        using var stream = File.OpenRead(path);
        var reader = table.Open(stream);
        return _read[language] = Word.ReadRows(ref reader);
    }
}
