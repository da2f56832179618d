namespace ContentCompiler.Tables;

/// <summary>A row as it is written: a text for each column of its sheet, null where the file leaves the column out.</summary>
internal sealed record SourceRow(SourceFile File, int Line, string?[] Cells)
{
    /// <summary>How remarks begin that say why the rows up to the next one are no mistakes.</summary>
    public const string Unnamed = "# Unnamed: ", ByHand = "# By hand: ";

    /// <summary>How the key of a row begins that adds to the arrays of another.</summary>
    public const char AddsTo = '+';

    /// <summary>It adds to the row of its key, which stands elsewhere.</summary>
    public bool IsAddition { get; init; }

    /// <summary>The last one above.</summary>
    public string Remark { get; init; } = "";

    /// <summary>No other row names it.</summary>
    public bool IsUnnamed => Remark.StartsWith(Unnamed, StringComparison.Ordinal);

    /// <summary>Its numbers follow no formula.</summary>
    public bool IsByHand => Remark.StartsWith(ByHand, StringComparison.Ordinal);

    /// <summary>For messages about other rows.</summary>
    public string Place => $"{File.Path}({Line})";
}
