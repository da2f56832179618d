namespace ZozivuVIR;

/// <summary>The collation of a text column.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StringCollateAttribute(string collate) : Attribute
{
    public string Collcate => collate;
}
