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

    public static T SentWhole<T>(this T rows) where T : RecordSet<T>, new()
    {
        var copy = rows.CopyTable()!;
        copy.MarkAll(eDirtyFlag.TRANSPORT);
        return copy;
    }

    public static List<T> Sent<T>(this List<T> rows) where T : Record => [.. rows.Select(row => row.Sent())];
}
