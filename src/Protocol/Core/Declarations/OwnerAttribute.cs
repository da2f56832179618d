namespace ZozivuVIR;

/// <summary>Names the column by which all rows of a record set belong to their owner; the set gets <c>SetKey</c> for it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OwnerAttribute(string column) : Attribute
{
    public string Column => column;
}
