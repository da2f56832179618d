namespace ZozivuVIR;

/// <summary>
/// Says why something leads nowhere yet: an operation that a project neither calls, answers nor hears; a component that no template has; a link of a
/// component that nothing fills. The build names all others.
/// </summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property, Inherited = false)]
public sealed class WaitingAttribute(string reason) : Attribute
{
    public string Reason { get; } = reason;

    /// <summary>Of an operation, the project that has no end of it.</summary>
    public string For { get; init; } = "Service";
}
