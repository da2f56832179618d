namespace Extensions;

/// <summary>Keeps lists of records in step with the server and with copies of them.</summary>
public static class Util
{
    /// <summary>
    /// Merges a list of changed rows into the held list: each into the first row with the same keys, or as a copy at the end.
    /// </summary>
    public static void AffectedTables<T>(this List<T> target, List<T> source) where T : Record
    {
        foreach (var change in source)
        {
            if (change.eflag == eDirtyFlag.NONE) continue;
            var held = target.Find(row => row.CompareTo(change) == 0);
            if (held == null) target.Add(change.CopyTable()!);
            else held.Merge(change);
        }
    }

    /// <summary>Ends the merge: deleted rows leave, the others lose their marks, and a list that changed is put into key order.</summary>
    public static void ArrangeTables<T>(this List<T>? tables) where T : Record
    {
        if (tables == null) return;
        var changed = tables.RemoveAll(row => row.eflag == eDirtyFlag.DELETE) > 0;
        foreach (var row in tables)
        {
            if (!IsSettled(row)) continue;
            row.eflag = eDirtyFlag.NONE;
            changed = true;
        }
        if (changed && !IsInOrder(tables)) tables.Sort(static (row, other) => row.CompareTo(other));
    }

    /// <summary>Appends copies of all rows.</summary>
    public static void CopyTo<T>(this List<T> source, ref List<T>? target) where T : Record
    {
        target ??= new List<T>(source.Count);
        foreach (var row in source) target.Add(row.CopyTable()!);
    }

    private static bool IsInOrder<T>(List<T> tables) where T : Record
    {
        for (var i = 1; i < tables.Count; i++)
        {
            if (tables[i - 1].CompareTo(tables[i]) > 0) return false;
        }
        return true;
    }

    /// <summary>Marks that the row's class does not know stay, and with them the order of the list.</summary>
    private static bool IsSettled(Record row) => row.eflag switch
    {
        eDirtyFlag.TRANSPORT or eDirtyFlag.UPSERT or eDirtyFlag.INSERT or eDirtyFlag.UPDATE => true,
        eDirtyFlag.UPDATE_INCREASE or eDirtyFlag.UPDATE_NO_INCREASE => row.Increases,
        _ => false,
    };
}
