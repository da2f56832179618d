namespace Service;

/// <summary>Puts rows into the sets that are sent. Unmarked rows would travel without their columns.</summary>
internal static class Rows
{
    /// <summary>A copy that travels whole.</summary>
    public static T Sent<T>(this T row) where T : Record
    {
        var copy = row.CopyTable()!;
        copy.eflag = eDirtyFlag.TRANSPORT;
        return copy;
    }

    public static List<T> Sent<T>(this List<T> rows) where T : Record => [.. rows.Select(row => row.Sent())];

    /// <summary>Notes the new state of a single row.</summary>
    public static void Note<T>(this T noted, T row) where T : Record
    {
        noted.CopyFrom(row);
        noted.eflag = eDirtyFlag.UPSERT;
    }

    /// <summary>Notes the new state of a row of a list.</summary>
    public static void Note<T>(this List<T> noted, T row) where T : Record
    {
        var copy = row.CopyTable()!;
        copy.eflag = eDirtyFlag.UPSERT;
        noted.Add(copy);
    }

    /// <summary>Takes a row out of the held list and notes that it is gone.</summary>
    public static void NoteRemoval<T>(this List<T> noted, List<T> held, T row) where T : Record
    {
        held.Remove(row);
        var copy = row.CopyTable()!;
        copy.eflag = eDirtyFlag.DELETE;
        noted.Add(copy);
    }
}
