namespace ZozivuVIR;

/// <summary>The operations that every message and record has, typed as the class they are called on.</summary>
public static class MessageExtensions
{
    /// <summary>A copy that shares nothing; it has the real class of the object.</summary>
    public static T? CopyTable<T>(this T message) where T : Message => message.Clone__() as T;

    /// <summary>A copy whose increase and stamp columns are zero.</summary>
    public static T CopyTableIncrease<T>(this T message) where T : Message
    {
        var copy = (T)ClassFactory.Create(message.ClassId__);
        copy.Take(message, Copying.Fresh);
        return copy;
    }

    public static void CopyTo<T>(this T message, T target) where T : Message => target.Take(message, Copying.All);

    public static void CopyFrom<T>(this T message, T source) where T : Message => message.Take(source, Copying.All);

    /// <summary>Takes the other's columns, but sets increase and stamp columns to zero.</summary>
    public static void CopyFromIncrease<T>(this T message, T source) where T : Message => message.Take(source, Copying.Fresh);

    /// <summary>Merges one changed row, by its mark, into the row that is held.</summary>
    public static void AffectedTables<T>(this T record, T change) where T : Record => record.Merge(change);
}
