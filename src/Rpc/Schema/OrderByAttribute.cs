namespace ZozivuVIR;

/// <summary>The place and direction of a column in the order of a selection.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OrderByAttribute(int ordinary, bool ascending) : Attribute
{
    public int Ordinary => ordinary;

    public bool Ascending => ascending;
}
