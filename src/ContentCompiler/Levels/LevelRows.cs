/*
 * Reads the rows of one table from its .tsv files, so that levels can be checked against the text
 * of the cells. The constructor reads them all; Cell throws for a number or column that is not
 * there.
 */
using ContentCompiler.Tables;
using TBL;

namespace ContentCompiler.Levels;

/// <summary>The rows that levels refer to, as their tables are written.</summary>
internal sealed class LevelRows
{
    private readonly Dictionary<string, int> _columns;
    /// <summary>
    /// Sorted, so a search through Ids, such as FindZone, finds the lowest fitting number first.
    /// </summary>
    private readonly SortedDictionary<int, SourceRow> _rows = [];

    public LevelRows(ISheet sheet, ContentJob job)
    {
        Name = sheet.Name;
        _columns = sheet.Columns.Index().ToDictionary(column => column.Item.Name, column => column.Index);
        var key = sheet.Columns.Index().First(column => column.Item.IsKey).Index;
        // Where two rows have the same number, the one read first stays.
        foreach (var file in job.UseAll($"{sheet.Name}.tsv"))
            foreach (var row in RowFile.Read(file, sheet, job))
                if (!row.IsAddition && int.TryParse(row.Cells[key], out var id)) _rows.TryAdd(id, row);
    }

    public string Name { get; }

    public IEnumerable<int> Ids => _rows.Keys;

    public bool Contains(int id) => _rows.ContainsKey(id);

    /// <summary>Empty where the file leaves it out.</summary>
    public string Cell(int id, string column) => _rows[id].Cells[_columns[column]] ?? "";
}
