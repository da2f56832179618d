using System.Text.RegularExpressions;

namespace ContentCompiler.LooseEnds;

/// <summary>Finds numbers of texts, messages and popups in the game's code and in templates that no row has. All of a feature's own begin with 9.</summary>
internal sealed partial class LooseNumbers(GameSources sources, string contentFolder)
{
    private readonly HashSet<string> _rows = [.. from file in Files(contentFolder, "Message*.tsv")
                                                 from line in File.ReadLines(file)
                                                 select line.Split('\t')[0]];

    public IEnumerable<Problem> Find() =>
        from file in sources.Files.Concat(Files(Path.Combine(contentFolder, "UI_New"), "*.xml").Select(path => (Path: Path.GetRelativePath(contentFolder, path), Lines: File.ReadAllLines(path))))
        from line in file.Lines.Index()
        from Match number in Number().Matches(line.Item)
        where !_rows.Contains(number.Value)
        select new Problem(file.Path, line.Index + 1, true, $"There is no text, message or popup {number.Value}.");

    private static IEnumerable<string> Files(string folder, string pattern) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal) : [];

    [GeneratedRegex(@"\b9\d\d0\d{5}\b")]
    private static partial Regex Number();
}
