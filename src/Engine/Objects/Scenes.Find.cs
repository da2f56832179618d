namespace Engine;

public static partial class Scenes
{
    /// <summary>The first component of a class, base class or interface in all scenes; on inactive objects only when asked for.</summary>
    public static T? FindComponent<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in AllWithSurvivors())
            foreach (var root in scene.Roots)
                if (root.Owner.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>All of them, scene by scene, each tree depth first.</summary>
    public static List<T> FindComponents<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in AllWithSurvivors())
            foreach (var root in scene.Roots) root.Owner.GetComponentsInChildren(found, includeInactive);
        return found;
    }

    /// <summary>The active objects without parent.</summary>
    public static List<SceneObject> GetRootObjects()
    {
        var found = new List<SceneObject>();
        foreach (var scene in AllWithSurvivors())
            foreach (var root in scene.Roots)
                if (root && root.Owner.Active) found.Add(root.Owner);
        return found;
    }

    private static IEnumerable<Scene> AllWithSurvivors() => s_loaded.Append(Surviving);
}
