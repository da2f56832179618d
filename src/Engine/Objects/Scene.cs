namespace Engine;

/// <summary>A set of root objects that come and go together.</summary>
public sealed class Scene(string name, bool live = true)
{
    public string Name { get; } = name;

    /// <summary>False for the store of templates, whose objects never wake.</summary>
    internal bool Live { get; } = live;

    /// <summary>Where characters can walk, when the scene says so.</summary>
    public NavigationGrid? Navigation { get; set; }

    /// <summary>The objects without parent.</summary>
    public IReadOnlyList<Transform> RootObjects => Roots;

    internal TransformList Roots { get; } = new();
}
