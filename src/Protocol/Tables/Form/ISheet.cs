namespace TBL;

/// <summary>A sheet without its row type: what a loader and the tools that make table files need.</summary>
public interface ISheet
{
    /// <summary>The name of the file and the sheet, such as "WorldMap.Zone".</summary>
    string Name { get; }

    IReadOnlyList<Column> Columns { get; }

    /// <summary>
    /// Makes a row from a text for each column, null or empty for a column left at its default.
    /// Fails with a <see cref="FormatException"/> that names the column.
    /// </summary>
    object ParseRow(IReadOnlyList<string?> cells);

    object KeyOf(object row);

    /// <summary>Replaces the rows that the sheet holds by these, made by <see cref="ParseRow"/>.</summary>
    void SetRows(IEnumerable<object> rows);

    void Read(ref SheetReader reader);
    void Write(SheetWriter writer);
}
