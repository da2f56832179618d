namespace Engine;

/// <summary>
/// The running engine: it owns every part of the frame and drives them in one order, in a window or without one. One host lives
/// at a time; disposing it leaves nothing behind, so tests make one each.
/// </summary>
public sealed partial class Host : IDisposable
{
    private static Host? s_current;

    public Host(HostSettings settings)
    {
        if (s_current is not null) throw new InvalidOperationException("Another host is running.");
        s_current = this;
        Settings = settings;
        Log.Open(settings.DataFolder);
        Preferences.Open(settings.DataFolder);
        BundleCache.Open(settings.DataFolder);
        Store = AssetStore.OfFolder(settings.ContentFolder);
        Clock.Reset();
        Input.Reset();
        Signals.Reset();
        Scenes.Reset();
        SynchronizationContext.SetSynchronizationContext(MainThread);
        TaskScheduler.UnobservedTaskException += LogUnobserved;
    }

    public static Host Current => s_current ?? ThrowNoHost();

    /// <summary>False in tools, which build objects but play nothing: no routines run there and nothing survives its scene.</summary>
    public static bool GameRuns => s_current is { Settings.IsTool: false };

    /// <summary>The host that lives now, or null.</summary>
    internal static Host? Running => s_current;

    public HostSettings Settings { get; }

    public MainThread MainThread { get; } = new();

    internal AssetStore Store { get; }

    public PhysicsWorld Physics { get; } = new();

    public FlatWorld Flat { get; } = new();

    public PointerSystem Pointer { get; } = new();

    public TweenSystem Tweens { get; } = new();

    public AnimationSystem Animation { get; } = new();

    public TimelineSystem Timelines { get; } = new();

    public LayoutSystem Layout { get; } = new();

    public DrawingSystem Drawing { get; } = new();

    public AudioSystem Audio { get; } = new();

    internal Steps Steps { get; } = new();

    internal Routines Routines { get; } = new();

    internal DelayedCalls DelayedCalls { get; } = new();

    /// <summary>What was destroyed in this frame and is removed at its end.</summary>
    internal List<EngineObject> Condemned { get; } = [];

    public void Dispose()
    {
        if (!ReferenceEquals(s_current, this)) return;
        Signals.Quit();
        Scenes.Clear();
        RemoveCondemned();
        s_current = null;
        SynchronizationContext.SetSynchronizationContext(null);
        TaskScheduler.UnobservedTaskException -= LogUnobserved;
        Preferences.Close();
        Log.Close();
    }

    private static Host ThrowNoHost() => throw new InvalidOperationException("No host is running.");

    /// <summary>Nobody awaited the task, so nobody else would hear of its failure.</summary>
    private static void LogUnobserved(object? sender, UnobservedTaskExceptionEventArgs failure)
    {
        foreach (var error in failure.Exception.InnerExceptions) Log.Exception(error, "a task that nobody awaited");
        failure.SetObserved();
    }
}
