namespace ZozivuVIR;

/// <summary>The name of a column where it differs from the field.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBColumnNameAttribute(string name) : Attribute
{
    public string Name => name;
}
