namespace ZozivuVIR;

/// <summary>A column that the database counts up by itself.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AutoIncrementAttribute(long defaultValue) : Attribute
{
    public long DefaultValue => defaultValue;
}
