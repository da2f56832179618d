/*
 * Creates the managers that live with the root object, keeps them in static properties and lets go
 * of them again. OnCreated calls InitializeManagers while frames are still switched off; it stores
 * and starts one manager after another, then has PrepareDrives copy them into the arrays that
 * frame, focus, pause and level calls go through. DeinitializeManagers calls OnAppEnd on a chosen
 * list, whereas InitStatic, run when the current root is destroyed, unloads the bundles and clears
 * references and flags without ending anyone. A new manager needs a property, a start, a line in
 * InitStatic and, to receive those calls, a place in PrepareDrives.
 */
namespace Game;

public sealed partial class Global
{
    /// <summary>
    /// Null until InitializeManagers reaches it and again after InitStatic, although the type says
    /// otherwise. Code that may run outside that span has to ask with a null check.
    /// </summary>
    public static GameManager GameManager { get; private set; } = null!;
    public static LogManager LogManager { get; private set; } = null!;
    public static AssetBundleManager AssetBundleManager { get; private set; } = null!;
    public static RecycleManager RecycleManager { get; private set; } = null!;
    public static ResourceManager ResourceManager { get; private set; } = null!;
    public static NetworkDevice NetworkDevice { get; private set; } = null!;
    public static DataManager DataManager { get; private set; } = null!;
    public static CharacterManager CharacterManager { get; private set; } = null!;
    public static ObjectManager ObjectManager { get; private set; } = null!;
    public static UIManager UIManager { get; private set; } = null!;
    public static ChatManager ChatManager { get; private set; } = null!;
    public static SceneManager SceneManager { get; private set; } = null!;
    public static AutoMoveManager AutoMoveManager { get; private set; } = null!;
    public static QXPathFinder PathFinder { get; private set; } = null!;
    public static EventTriggerManager EventTriggerManager { get; private set; } = null!;
    public static EnvironmentSettingManager EnvironmentSettingManager { get; private set; } = null!;
    public static SoundManager SoundManager { get; private set; } = null!;
    public static ConsoleManager ConsoleManager { get; private set; } = null!;
    public static QXQuestManager QuestManager { get; private set; } = null!;
    public static QXPartyManager PartyManager { get; private set; } = null!;
    public static QXTimeManager TimeManager { get; private set; } = null!;
    public static AutoInteractPropManager AutoInteractManager { get; private set; } = null!;
    public static GuideNotificationManager GuideNotificationManager { get; private set; } = null!;
    public static EventRewardInfoManager EventRewardManager { get; private set; } = null!;
    public static RepeatMissionManager RepeatMissionManager { get; private set; } = null!;
    public static TutorialInfoManager TutorialManager { get; private set; } = null!;
    public static FirebaseManager FirebaseManager { get; private set; } = null!;
    public static AdjustManager AdjustManager { get; private set; } = null!;
    public static CaptchaManager CaptchaManager { get; private set; } = null!;
    public static GuardianExplorationInfoManager GuardianExplorationInfoManager { get; private set; } = null!;
    public static LocalCoolTimeManager LocalCoolTimeManager { get; private set; } = null!;
    public static AnalyticsManager AnalyticsManager { get; private set; } = null!;
    public static QXLoginManager LoginManager { get; private set; } = null!;

    public static AppVerifying AppVerifying { get; private set; } = null!;

    /// <summary>Starts every manager; each may use those before it.</summary>
    private void InitializeManagers()
    {
        // Fetched once and kept, because GameManager and AnalyticsManager share this one setting.
        var gameSetting = SettingOf<GameManagerSetting>();
        // Replaces whatever platform was authored, and does so before GameManager starts, so that
        // its OnAppStart already finds the final value.
        gameSetting.AssetBundlePlatform = AssetBundlePlatform.Windows;
        ZozivuVIR.ClassRegistFactory.Init();

        // The assignment is evaluated before the call, so a manager can already be reached through
        // its property while its own OnAppStart runs. GameManager leads because StartRoutine falls
        // back on its setting as the owner of routines.
        Start(GameManager = new GameManager(), gameSetting);
        Start(LogManager = new LogManager(), SettingOf<LogManagerSetting>());
        // Needs the setting that LogManager took in its start and the GameManager whose method is
        // subscribed, so it cannot move above either. DeinitializeManagers removes the handler
        // again.
        LogManager.Setting.OnDrawExtraMenuGUI += GameManager.OnDrawLogMenuGUI;
        Start(AssetBundleManager = new AssetBundleManager(), SettingOf<AssetBundleManagerSetting>());
        Start(RecycleManager = new RecycleManager(), SettingOf<RecycleManagerSetting>());
        Start(ResourceManager = new ResourceManager(), SettingOf<ResourceManagerSetting>());
        Start(NetworkDevice = new NetworkDevice(), SettingOf<NetworkManagerSetting>());
        Start(DataManager = new DataManager(), SettingOf<DataManagerSetting>());
        Start(CharacterManager = new CharacterManager(), SettingOf<CharacterManagerSetting>());
        // Shares the setting of CharacterManager instead of having its own. With the two lines
        // swapped, CharacterManager would still be null here.
        Start(ObjectManager = new ObjectManager(), CharacterManager.Setting);
        Start(UIManager = new UIManager(), SettingOf<UIManagerSetting>());
        UIManager.Init();
        Start(ChatManager = new ChatManager(), SettingOf<ChatManagerSetting>());
        // The text only replaces the type name in the warning of SettingOf; the component itself
        // is looked up by type.
        Start(SceneManager = new SceneManager(), SettingOf<SceneManagerSetting>("sceneManagerSetting"));
        AutoMoveManager = new AutoMoveManager();
        // An inactive path finder on the root or below it is taken too, so a second one is added
        // only where there is none at all.
        PathFinder = Owner.GetComponentInChildren<QXPathFinder>(includeInactive: true) ?? Owner.AddComponent<QXPathFinder>();
        Start(EventTriggerManager = new EventTriggerManager(), SettingOf<EventTriggerManagerSetting>());
        // No default is made here: without an authored component the manager is handed null, where
        // SettingOf would have added one. PrepareDrives lists neither this manager nor
        // CaptchaManager, so the root object passes them no frames, focus, pause or level calls.
        Start(EnvironmentSettingManager = new EnvironmentSettingManager(), Owner.GetComponentInChildren<EnvironmentSettingManagerSetting>());
        Start(SoundManager = new SoundManager(), SettingOf<SoundManagerSetting>());
        // Handed a null setting, which suits only managers whose OnAppStart accepts it; the one in
        // the generic GlobalManager throws.
        Start(ConsoleManager = new ConsoleManager());
        Start(QuestManager = new QXQuestManager());
        Start(PartyManager = new QXPartyManager());
        Start(TimeManager = new QXTimeManager());
        Start(AutoInteractManager = new AutoInteractPropManager());
        Start(GuideNotificationManager = new GuideNotificationManager());
        Start(EventRewardManager = new EventRewardInfoManager());
        Start(RepeatMissionManager = new RepeatMissionManager());
        Start(TutorialManager = new TutorialInfoManager());
        Start(FirebaseManager = new FirebaseManager());
        Start(AdjustManager = new AdjustManager(), Owner.GetComponent<AdjustManagerSetting>());
        Start(CaptchaManager = new CaptchaManager(), Owner.GetComponent<CaptchaManagerSetting>());
        Start(GuardianExplorationInfoManager = new GuardianExplorationInfoManager());
        Start(LocalCoolTimeManager = new LocalCoolTimeManager());
        Start(AnalyticsManager = new AnalyticsManager(), gameSetting);
        Start(LoginManager = new QXLoginManager(), SettingOf<QXLoginManagerSetting>("LoginManagerSetting"));
        AppVerifying = Owner.GetComponent<AppVerifying>() ?? Owner.AddComponent<AppVerifying>();

        // The arrays take the references as they are now, so this has to follow the last start. A
        // manager created afterwards would stand in them as null, and each Tell would log an
        // exception for it.
        PrepareDrives();
        GameManager.LoadGameSettingInfo();
        DrawQuality.ShadowCascades = 0;
        DrawQuality.RoundShadowLayers = ActorObject.WorldLayers;
    }

    /// <summary>Ends the managers that hold something and forgets them, while the root object stays. Quitting does less.</summary>
    public static void DeinitializeManagers()
    {
        // The order counts: characters, network, data, sound and UI end while ResourceManager and
        // LogManager are still there. Managers that are not listed keep their references until
        // InitStatic.
        CharacterManager = End(CharacterManager);
        NetworkDevice = End(NetworkDevice);
        DataManager = End(DataManager);
        SoundManager = End(SoundManager);
        UIManager = End(UIManager);
        ResourceManager = End(ResourceManager);
        RecycleManager = End(RecycleManager);
        // Has to come before GameManager is cleared, since removing a handler needs the same
        // instance that was subscribed. It is skipped when LogManager or its setting is already
        // gone.
        if (LogManager?.Setting.Live() is { } logSetting) logSetting.OnDrawExtraMenuGUI -= GameManager.OnDrawLogMenuGUI;
        LogManager = End(LogManager!);
        GameManager = End(GameManager);
        ChatManager = End(ChatManager);
        SceneManager = End(SceneManager);
        AssetBundleManager = End(AssetBundleManager);
    }

    /// <summary>Brings everything static back to how a fresh program finds it.</summary>
    public static void InitStatic()
    {
        // Comes first because the reference is dropped below. After DeinitializeManagers it is
        // already null and nothing is unloaded here.
        AssetBundleManager?.UnLoadAllAssetbundle();
        applicationIsQuitting = IsInGame = IsTransitionScene = false;
        IsDeviceSpecInfoTableRegistered = DisableHighGraphicQuality = DisableImageEffect = false;
        DestroyRecycleObjectImmediately = false;
        PlexaSdkVersion = "";
        // Otherwise the static would go on holding a component of a scene or root that is gone.
        RoutineOwner = null;
        AppVerifying = null!;
        GameManager = null!;
        LogManager = null!;
        AssetBundleManager = null!;
        RecycleManager = null!;
        ResourceManager = null!;
        NetworkDevice = null!;
        DataManager = null!;
        CharacterManager = null!;
        ObjectManager = null!;
        UIManager = null!;
        ChatManager = null!;
        SceneManager = null!;
        AutoMoveManager = null!;
        PathFinder = null!;
        EventTriggerManager = null!;
        EnvironmentSettingManager = null!;
        SoundManager = null!;
        ConsoleManager = null!;
        QuestManager = null!;
        PartyManager = null!;
        TimeManager = null!;
        AutoInteractManager = null!;
        GuideNotificationManager = null!;
        EventRewardManager = null!;
        RepeatMissionManager = null!;
        TutorialManager = null!;
        FirebaseManager = null!;
        AdjustManager = null!;
        CaptchaManager = null!;
        GuardianExplorationInfoManager = null!;
        LocalCoolTimeManager = null!;
        AnalyticsManager = null!;
        LoginManager = null!;
    }

    /// <summary>
    /// Unlike in Tell, an exception is not caught: it ends InitializeManagers, the managers after
    /// it are not created, and OnCreated never enables the root object.
    /// </summary>
    private static void Start(IGlobalManager manager, ManagerSetting? setting = null) => manager.OnAppStart(setting);

    /// <summary>
    /// Returns null so that a caller can end a manager and clear its property in one statement. The
    /// property is still set while OnAppEnd runs, and a manager that is already null is passed
    /// over.
    /// </summary>
    private static T End<T>(T manager) where T : class, IGlobalManager
    {
        manager?.OnAppEnd();
        return null!;
    }

    /// <summary>The setting that was authored with the root object, or a new one with its default values.</summary>
    private T SettingOf<T>(string? nameInLog = null) where T : ManagerSetting, new()
    {
        // An authored component wins, even if it sits on a child of the root object.
        if (Owner.GetComponentInChildren<T>() is { } authored) return authored;
        // Without a name the type is used, as in "LogManagerSetting component is automatically
        // created". Outside a running game the component is added silently.
        if (Host.GameRuns) Log.Warning($"{nameInLog ?? typeof(T).Name} component is automatically created");
        return Owner.AddComponent<T>();
    }
}
