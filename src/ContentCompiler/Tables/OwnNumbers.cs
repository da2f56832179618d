namespace ContentCompiler.Tables;

/// <summary>
/// The millions from which each folder takes the numbers of its new texts, messages and popups, so that two features that are made at the
/// same time never take the same. All other numbers are those that servers and tables of old name.
/// </summary>
internal static class OwnNumbers
{
    private const int Million = 1_000_000;
    private static readonly Dictionary<long, string> s_folders = Read();

    public static void Check(SourceRow row, long number, ContentJob job)
    {
        var (million, folder) = (number / Million, Path.GetFileName(Path.GetDirectoryName(row.File.Path)));
        if (million is < 900 or > 999 || s_folders.GetValueOrDefault(million) == folder) return;
        var own = s_folders.FirstOrDefault(range => range.Value == folder).Key;
        job.Error(row.File, row.Line, own > 0
            ? $"{number} belongs to {s_folders.GetValueOrDefault(million, "no folder")}. The numbers of {folder} begin with {own}: {own * Million + 1}."
            : $"{folder} has no numbers yet: give it some in src/ContentCompiler/Tables/Numbers.tsv.");
    }

    private static Dictionary<long, string> Read() =>
        File.ReadLines(RuleList.Numbers).Select(line => line.Split('\t')).ToDictionary(cells => long.Parse(cells[0]), cells => cells[1]);
}
