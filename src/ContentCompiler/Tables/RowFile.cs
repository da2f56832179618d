/*
 * Reads text with tabs into rows whose cells stand in the order of the sheet's columns, whatever
 * their order in the file. The first line that is neither blank nor a remark is the header;
 * ReadHeader turns it into column positions, by which Arrange places the cells of each later line.
 * A bad row is reported and skipped, but a bad header throws, as no row can be placed without it.
 * Read is lazy, so errors appear only while its rows are being gone through.
 */
using TBL;

namespace ContentCompiler.Tables;

/// <summary>
/// A file of rows: the names of the columns, then the rows, all with tabs between. Lines that begin with "#" are remarks.
/// </summary>
internal static class RowFile
{
    public static IEnumerable<SourceRow> Read(SourceFile file, ISheet sheet, ContentJob job)
    {
        var key = sheet.Columns.Index().First(column => column.Item.IsKey);
        int[]? columns = null;
        var number = 0;
        var remark = "";
        foreach (var line in file.ReadText().Split('\n').Select(text => text.TrimEnd('\r')))
        {
            // Counts skipped lines, too, so that errors name the right line.
            number++;
            // A remark holds for all rows below it until the next one.
            if (line.StartsWith('#')) remark = line;
            if (string.IsNullOrWhiteSpace(line) || line.StartsWith('#')) continue;
            var cells = line.Split('\t');
            // Fewer cells are fine and leave the rest null; more would have no column to go to.
            if (columns == null) columns = ReadHeader(file, number, sheet, cells);
            else if (cells.Length > columns.Length) job.Error(file, number, $"There are {cells.Length} cells for {columns.Length} columns.");
            else if (Arrange(cells, columns, sheet.Columns) is var row && row[key.Index] is { } id)
            {
                // The mark of an addition is no part of the key. IsAddition still tests the
                // untrimmed text, which is never empty because Arrange leaves blanks null.
                row[key.Index] = id.TrimStart(SourceRow.AddsTo);
                yield return new SourceRow(file, number, row) { Remark = remark, IsAddition = id[0] == SourceRow.AddsTo };
            }
            else job.Error(file, number, $"The row has no {key.Item.Name}.");
        }
    }

    private static int[] ReadHeader(SourceFile file, int line, ISheet sheet, string[] names)
    {
        var columns = Array.ConvertAll(names, name => sheet.Columns.Index().FirstOrDefault(column => column.Item.Name == name.Trim(), (-1, null!)).Index);
        // Must come before the search for doubles, where two unknown names would both be -1.
        var unknown = Array.IndexOf(columns, -1);
        if (unknown >= 0) throw new ContentException(file, line, $"{sheet.Name} has no column \"{names[unknown]}\". It has {string.Join(", ", sheet.Columns.Select(column => column.Name))}.");
        if (columns.Distinct().Count() < columns.Length) throw new ContentException(file, line, "A column stands here twice.");
        if (sheet.Columns.Index().First(column => column.Item.IsKey) is var key && !columns.Contains(key.Index))
            throw new ContentException(file, line, $"The key {key.Item.Name} is missing.");
        return columns;
    }

    private static string?[] Arrange(string[] cells, int[] columns, IReadOnlyList<Column> all)
    {
        var row = new string?[all.Count];
        for (var i = 0; i < cells.Length; i++)
            if (cells[i].Trim() is { Length: > 0 } cell) row[columns[i]] = cell.Replace("\\n", "\n");
        return row;
    }
}
