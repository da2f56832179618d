namespace ZozivuVIR;

/// <summary>The stored procedure that issues the next unique value of a table.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AutoIncreaseProcedureAttribute(string write) : Attribute
{
    public string Write => write;
}
