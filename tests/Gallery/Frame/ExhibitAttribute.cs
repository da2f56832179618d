namespace Gallery;

/// <summary>
/// Marks a static class whose <c>Build(Stage)</c> sets up one small scene; <c>Gallery NAME</c> shows it. Steps come from components.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ExhibitAttribute(string name, string about) : Attribute
{
    public string Name { get; } = name;

    /// <summary>What the scene shows, for the window's title and the list.</summary>
    public string About { get; } = about;
}
