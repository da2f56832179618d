namespace ZozivuVIR;

/// <summary>The database schema of a table.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DBSchemaAttribute(string schema) : Attribute
{
    public string Schema => schema;
}
