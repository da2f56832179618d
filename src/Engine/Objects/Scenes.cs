namespace Engine;

/// <summary>The loaded scenes. One is found by its path, or by its file's name alone.</summary>
public static partial class Scenes
{
    private static readonly List<Scene> s_loaded = [];

    /// <summary>Where new objects go.</summary>
    public static Scene Active { get; private set; } = new("");

    /// <summary>Holds what outlives every scene.</summary>
    public static Scene Surviving { get; private set; } = new("Surviving");

    /// <summary>Holds the originals that templates are copied from.</summary>
    internal static Scene Templates { get; private set; } = new("Templates", live: false);

    public static IReadOnlyList<Scene> Loaded => s_loaded;

    /// <summary>A scene was loaded and its objects are awake.</summary>
    public static event Action<(Scene Scene, SceneMode Mode)>? Activated;

    /// <summary>Loads a scene in the background. A missing one is logged and changes nothing.</summary>
    public static SceneLoading LoadAsync(string name, SceneMode mode = SceneMode.Single) => new(name, mode);

    /// <summary>Loads a scene before the next frame, however long that takes.</summary>
    public static void Load(string name, SceneMode mode = SceneMode.Single) => Host.Current.MainThread.Post(_ =>
    {
        var path = Host.Current.Store.FindPath(name, TemplateNode.SceneExtension);
        var content = path is null ? null : Assets.Load<SceneContent>(path);
        if (content) Activate(Path.GetFileName(name), content, mode);
        else Log.Error($"There is no scene \"{name}\".");
    }, null);

    /// <summary>Removes a scene with all its objects before the next frame.</summary>
    public static AsyncOperation UnloadAsync(string name)
    {
        var operation = new AsyncOperation();
        Host.Current.MainThread.Post(_ =>
        {
            if (s_loaded.FindLast(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } scene) Unload(scene);
            else Log.Warning($"The scene \"{name}\" is not loaded.");
            operation.Complete(null);
        }, null);
        return operation;
    }

    internal static void Activate(string name, SceneContent content, SceneMode mode)
    {
        var scene = new Scene(name);
        if (mode == SceneMode.Single)
        {
            foreach (var old in s_loaded) Empty(old);
            s_loaded.Clear();
            Active = scene;
        }
        s_loaded.Add(scene);
        content.CopyInto(scene);
        foreach (var root in scene.Roots) root.GetComponent<SceneSettings>()?.FindPaths();
        Activated.Raise((scene, mode));
    }

    internal static void Reset()
    {
        Activated = null;
        Active = new Scene("");
        Surviving = new Scene("Surviving");
        Templates = new Scene("Templates", live: false);
        s_loaded.Clear();
        s_loaded.Add(Active);
    }

    /// <summary>Removes every object of every scene.</summary>
    internal static void Clear()
    {
        foreach (var scene in (Scene[])[.. s_loaded, Surviving, Templates]) Empty(scene);
    }

    private static void Unload(Scene scene)
    {
        Empty(scene);
        s_loaded.Remove(scene);
        if (s_loaded.Count == 0) s_loaded.Add(new Scene(""));
        if (ReferenceEquals(scene, Active)) Active = s_loaded[0];
    }

    private static void Empty(Scene scene)
    {
        while (scene.Roots.Count > 0) EngineObject.DestroyNow(scene.Roots[^1].Owner);
    }
}
