namespace Game;

public sealed partial class Global
{
    private IGlobalManager[] _updated = [];
    private IGlobalManager[] _updatedLate = [];
    private IGlobalManager[] _toldOfFocus = [];
    private IGlobalManager[] _toldOfPause = [];
    private IGlobalManager[] _toldOfLevels = [];

    /// <summary>The scene's root calls this when its level begins, before it creates its own managers.</summary>
    public static void OnLevelStart()
    {
        IsInGame = true;
        Tell(Instance._toldOfLevels, static (manager, _) => manager.OnLevelStart(), 0);
    }

    /// <summary>The scene's root calls this when it is destroyed, after it has ended its own managers.</summary>
    public static void OnLevelEnd()
    {
        Tell(Instance._toldOfLevels, static (manager, _) => manager.OnLevelEnd(), 0);
        IsInGame = false;
    }

    protected override void OnFrame()
    {
        Tell(_updated, static (manager, delta) => manager.OnUpdate(delta), Clock.Delta);
        if (Input.WentDown(Key.Escape)) UIManager.OnBackKey();
        if (Input.WentDown(Key.Tab) && !Input.Writing) UIManager.BeginToWrite();
    }

    protected override void OnLateFrame() => Tell(_updatedLate, static (manager, delta) => manager.OnLateUpdate(delta), Clock.Delta);

    protected override void OnPhysicsTick() => Tell(_updated, static (manager, tick) => manager.OnFixedUpdate(tick), Clock.TickSeconds);

    private void PrepareDrives()
    {
        _updated =
        [
            GameManager, LogManager, RecycleManager, ResourceManager, ObjectManager, UIManager, SoundManager, DataManager, NetworkDevice,
            CharacterManager, ChatManager, SceneManager, AssetBundleManager, EventTriggerManager, ConsoleManager, QuestManager, PartyManager,
            AnalyticsManager, LoginManager, TimeManager, AutoInteractManager, GuideNotificationManager, EventRewardManager,
            RepeatMissionManager, TutorialManager, FirebaseManager, AdjustManager, GuardianExplorationInfoManager, LocalCoolTimeManager,
        ];
        // Late in the frame sound, data and network come before what they feed.
        _updatedLate = Behind(NetworkDevice, _updated, ObjectManager, UIManager);
        // Connections outlast a loss of focus, and world objects do not care.
        _toldOfFocus = [.. _updated.Except([ObjectManager, NetworkDevice])];
        _toldOfPause = Behind(ConsoleManager, _toldOfFocus, NetworkDevice);
        _toldOfLevels = Behind(QuestManager, _toldOfFocus, ObjectManager);
    }

    /// <summary>The same order with some managers right behind another, wherever they stood before.</summary>
    private static IGlobalManager[] Behind(IGlobalManager leader, IGlobalManager[] order, params IGlobalManager[] followers) =>
        [.. order.Except(followers).SelectMany(manager => manager == leader ? followers.Prepend(manager) : [manager])];

    private void ListenToSystem()
    {
        Signals.Focused += OnAppFocus;
        Signals.Paused += OnAppPause;
        Signals.Quitting += OnAppQuit;
    }

    private void StopListening()
    {
        Signals.Focused -= OnAppFocus;
        Signals.Paused -= OnAppPause;
        Signals.Quitting -= OnAppQuit;
    }

    private void OnAppFocus(bool focused) => Tell(_toldOfFocus, static (manager, focused) => manager.OnAppFocus(focused), focused);

    private void OnAppPause(bool paused) => Tell(_toldOfPause, static (manager, paused) => manager.OnAppPause(paused), paused);

    /// <summary>Only those end that others outside this process may notice, or that have something to put away.</summary>
    private void OnAppQuit()
    {
        applicationIsQuitting = true;
        Tell([AssetBundleManager, NetworkDevice, UIManager, AnalyticsManager, LoginManager], static (manager, _) => manager.OnAppEnd(), 0);
    }

    /// <summary>A manager that fails is logged and does not keep the others from their turn.</summary>
    private static void Tell<T>(IGlobalManager[] managers, Action<IGlobalManager, T> what, T value)
    {
        foreach (var manager in managers)
        {
            try
            {
                what(manager, value);
            }
            catch (Exception error)
            {
                Log.Exception(error, manager);
            }
        }
    }
}
