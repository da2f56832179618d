namespace ZozivuVIR;

/// <summary>Marks a column that tells one row from another; several keys compare in the order of their declaration.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyAttribute : Attribute
{
    /// <summary>The column names who owns the row. Of several owners, a record set asks only for its own.</summary>
    public bool IsOwner { get; init; }
}
