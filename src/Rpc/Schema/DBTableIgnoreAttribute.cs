namespace ZozivuVIR;

/// <summary>A column that some tables leave out; their names are joined by commas.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DBTableIgnoreAttribute(string tableName) : Attribute
{
    public string TableName => tableName;
}
