namespace ZozivuVIR;

/// <summary>The list of tables that a group holds.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DBListAttribute(string name) : Attribute
{
    public string Name => name;
}
