namespace ContentCompiler.Tables;

/// <summary>A row as it is written: a text for each column of its sheet, null where the file leaves the column out.</summary>
internal sealed record SourceRow(SourceFile File, int Line, string?[] Cells)
{
    /// <summary>A remark above says why no other row names it.</summary>
    public bool IsUnnamed { get; init; }

    /// <summary>For messages about other rows.</summary>
    public string Place => $"{File.Path}({Line})";
}
