namespace Engine;

/// <summary>The loaded scenes.</summary>
public static class Scenes
{
    private static readonly List<Scene> s_loaded = [];

    /// <summary>Where new objects go.</summary>
    public static Scene Active { get; internal set; } = new("");

    /// <summary>Holds what outlives every scene.</summary>
    public static Scene Surviving { get; private set; } = new("Surviving");

    /// <summary>Holds the originals that templates are copied from.</summary>
    internal static Scene Templates { get; private set; } = new("Templates", live: false);

    public static IReadOnlyList<Scene> Loaded => s_loaded;

    internal static void Reset()
    {
        Active = new Scene("");
        Surviving = new Scene("Surviving");
        Templates = new Scene("Templates", live: false);
        s_loaded.Clear();
        s_loaded.Add(Active);
    }

    /// <summary>Removes every object of every scene.</summary>
    internal static void Clear()
    {
        foreach (var scene in (Scene[])[.. s_loaded, Surviving, Templates])
            while (scene.Roots.Count > 0) EngineObject.DestroyNow(scene.Roots[^1].Owner);
    }
}
