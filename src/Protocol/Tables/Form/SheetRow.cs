namespace TBL;

/// <summary>
/// Base of the rows of a sheet. The class of a sheet also holds its rows, those of the last load: none before the first.
/// </summary>
public abstract class SheetRow<TRow, TKey>
    where TRow : SheetRow<TRow, TKey>, ISheetRow<TRow, TKey>
    where TKey : notnull
{
    private static HashSet<TKey>? s_reported;

    /// <summary>The sheet as tools and loaders see it, without its row type.</summary>
    public static ISheet Sheet_ { get; } = new Sheet<TRow, TKey>();

    /// <summary>All rows in file order.</summary>
    public static TRow[] Array_ { get; private set; } = [];

    public static RowMap<TKey, TRow> Map_ { get; private set; } = new([], "");

    /// <summary>The row of a key, or none; a key without a row is logged once.</summary>
    public static TRow? Find(TKey key)
    {
        if (Map_.TryGetValue(key, out var row)) return row;
        if ((s_reported ??= []).Add(key)) TableHost.Warn($"TBL.{Sheet_.Name}:{key}");
        return null;
    }

    /// <summary>The same for a caller that asks again and again and keeps the row between the calls.</summary>
    public static TRow? Find(TKey key, ref TRow? kept) =>
        kept != null && EqualityComparer<TKey>.Default.Equals(kept.Key, key) ? kept : kept = Find(key);

    public static void ReadStream(ref SheetReader reader) => SetRows(ReadRows(ref reader));

    /// <summary>The rows of a file, which the class does not hold.</summary>
    public static TRow[] ReadRows(ref SheetReader reader)
    {
        var rows = new TRow[reader.ReadRowCount(TRow.MinimumSize)];
        for (var i = 0; i < rows.Length; i++) rows[i] = TRow.Read(ref reader);
        return rows;
    }

    public static void WriteStream(SheetWriter writer)
    {
        writer.Write(Array_.Length);
        foreach (var row in Array_) row.Write(writer);
    }

    public static void ArrayToMap(TRow[] rows)
    {
        Map_ = new RowMap<TKey, TRow>(rows, Sheet_.Name);
        s_reported = null;
    }

    /// <summary>Holds these rows instead of those of a file.</summary>
    public static void SetRows(params TRow[] rows)
    {
        Array_ = rows;
        ArrayToMap(rows);
    }
}
