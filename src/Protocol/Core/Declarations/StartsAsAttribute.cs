namespace ZozivuVIR;

/// <summary>What a result holds until an answer was read, where that is not 0.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class StartsAsAttribute(object value) : Attribute
{
    public object Value => value;
}
