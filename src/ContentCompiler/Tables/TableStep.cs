using TBL;

namespace ContentCompiler.Tables;

/// <summary>
/// Makes the table files of each language from files of rows. "ItemTable.Item.tsv" holds rows of that sheet; several files may,
/// each in a folder of its own.
/// </summary>
[ContentStep(".tsv")]
internal sealed class TableStep : GroupStep
{
    protected override void Compile(IReadOnlyList<SourceFile> sources, ContentJob job)
    {
        var tables = new TableSet(job);
        var texts = new WrittenTexts();
        foreach (var source in sources) Read(source, tables, texts, job);
        foreach (var (sheet, row) in texts.Rows) tables[sheet].Add(row, job);
        tables.Check();
        if (job.Problems.Count == 0) Parallel.ForEach(TableFiles.All, file => Write(file, tables, job));
    }

    private static void Read(SourceFile source, TableSet tables, WrittenTexts texts, ContentJob job)
    {
        var name = Path.GetFileNameWithoutExtension(source.Path);
        if (tables.Find(name) is not { } rows)
        {
            job.Error(source, 0, $"There is no sheet {name}.");
            return;
        }
        (int, bool, TextKind[])[] textColumns =
        [
            .. from reference in Reference.Of(rows.Sheet)
               where reference.Texts.Length > 0
               let column = rows.Sheet.Columns.Index().First(column => column.Item.Name == reference.Column)
               select (column.Index, column.Item.IsArray, reference.Texts),
        ];
        var problems = job.Problems.Count;
        try
        {
            foreach (var row in RowFile.Read(source, rows.Sheet, job))
            {
                foreach (var (column, isArray, kinds) in textColumns) texts.Replace(row, column, isArray, kinds);
                rows.Add(row, job);
            }
        }
        catch (ContentException error)
        {
            // The other files are read all the same, so that all mistakes are told at once.
            job.Error(error.File, error.Line, error.Message);
        }
        rows.LacksRows |= job.Problems.Count > problems;
    }

    private static void Write(TableLoader file, TableSet tables, ContentJob job)
    {
        byte[]? bytes = null;
        foreach (var language in Language.All)
        {
            if (bytes == null || file.Sheets.Any(sheet => tables[sheet].IsTranslated)) bytes = job.Keep(Describe(file, tables, language), _ => Pack(file, tables, language));
            job.Write($"ScriptTable/{language.Name}/{file.GetFileName()}.bytes", bytes);
        }
    }

    /// <summary>The columns and the form of the file come from the classes that declare them.</summary>
    private static string Describe(TableLoader file, TableSet tables, Language language) =>
        string.Join('\n', [typeof(TableLoader).Module.ModuleVersionId, language.Name, .. file.Sheets.SelectMany(sheet => tables[sheet].Texts)]);

    private static byte[] Pack(TableLoader file, TableSet tables, Language language)
    {
        foreach (var sheet in file.Sheets) sheet.SetRows(tables[sheet].In(language));
        var bytes = file.ToBytes();
        foreach (var sheet in file.Sheets) sheet.SetRows([]);
        return bytes;
    }
}
