namespace ZozivuVIR;

/// <summary>The most rows that one selection returns.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SelectLimitAttribute(int count) : Attribute
{
    public int Count => count;
}
