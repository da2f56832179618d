namespace ZozivuVIR;

/// <summary>Reads through stored procedures that the text describes.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CustomReadProcedureAttribute(string json) : Attribute
{
    public string Json => json;
}
