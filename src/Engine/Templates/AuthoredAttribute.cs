namespace Engine;

/// <summary>
/// What a template may name and what copies take over. Public fields of components and data assets are authored without it;
/// mark private fields and properties, and plain classes and structs that stand inside a template.
/// </summary>
/// <param name="shortName">A second name in templates. "_pressedScale" may always be written as "pressedScale" too.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class AuthoredAttribute(string? shortName = null) : Attribute
{
    public string? ShortName { get; } = shortName;
}
