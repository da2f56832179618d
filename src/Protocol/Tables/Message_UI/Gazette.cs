namespace TBL.Message_UI;

/// <summary>The harbour's newspaper. It stands among the words: its name, then heading and text of each article.</summary>
/// <param name="Articles">Heading and text.</param>
public sealed record Gazette(string Name, IReadOnlyList<(string Heading, string Text)> Articles)
{
    private const int First = 934000100, Last = 934000199;

    public static Gazette Read(IEnumerable<Word> words)
    {
        var texts = words.Where(static word => word.ID is >= First and <= Last).OrderBy(static word => word.ID).Select(static word => word.Text).ToArray();
        return new(texts.FirstOrDefault() ?? "", [.. texts.Skip(1).Chunk(2).Select(static article => (article[0], article.ElementAtOrDefault(1) ?? ""))]);
    }
}
