namespace ZozivuVIR;

/// <summary>The database table of a record class, or the one that a field's records come from.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class DBTableAttribute(string name) : Attribute
{
    public string Name => name;

    public string? Schema { get; set; }
}
