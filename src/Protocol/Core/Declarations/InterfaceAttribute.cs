namespace ZozivuVIR;

/// <summary>
/// Makes an interface a remote one: its proxy, its servant base and all that both need are generated. Where an argument or a
/// result has such an interface as its type, a proxy travels.
/// </summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class InterfaceAttribute(uint id) : Attribute
{
    public uint Id => id;

    /// <summary>
    /// A call that is lost throws at its await. Otherwise it ends with return code 0 and empty results, like a refusal.
    /// </summary>
    public bool ThrowsWhenLost { get; init; }
}
