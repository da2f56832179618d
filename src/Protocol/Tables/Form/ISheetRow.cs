namespace TBL;

/// <summary>What the generator writes for the rows of a sheet.</summary>
public interface ISheetRow<TRow, TKey>
{
    static abstract Column[] Columns { get; }

    /// <summary>The fewest bytes that a row can take; a row count that needs more than is left is refused.</summary>
    static abstract int MinimumSize { get; }

    static abstract TRow Read<TSource>(ref TSource source) where TSource : struct, IColumnSource;

    TKey Key { get; }
    void Write(SheetWriter writer);
}
