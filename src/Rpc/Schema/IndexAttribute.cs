namespace ZozivuVIR;

/// <summary>An indexed column and the direction of its index.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class IndexAttribute(bool ascending) : Attribute
{
    public bool Ascending => ascending;
}
