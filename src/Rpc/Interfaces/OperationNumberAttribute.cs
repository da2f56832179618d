namespace ZozivuVIR;

/// <summary>The number by which a request names an operation.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class OperationNumberAttribute(uint number) : Attribute
{
    public uint Number => number;
}
