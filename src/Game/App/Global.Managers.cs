namespace Game;

public sealed partial class Global
{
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
    public static PushMessagingManager PushMessagingManager { get; private set; } = null!;
    public static AttributionManager AttributionManager { get; private set; } = null!;
    public static CaptchaManager CaptchaManager { get; private set; } = null!;
    public static GuardianExplorationInfoManager GuardianExplorationInfoManager { get; private set; } = null!;
    public static LocalCoolTimeManager LocalCoolTimeManager { get; private set; } = null!;
    public static AnalyticsManager AnalyticsManager { get; private set; } = null!;
    public static QXLoginManager LoginManager { get; private set; } = null!;

    /// <summary>The version check on the root object, when there is one.</summary>
    public static AppVerifying? AppVerifying { get; private set; }

    /// <summary>Starts every manager; each may use those before it.</summary>
    private void InitializeManagers()
    {
        ZozivuVIR.ClassRegistFactory.Init();
        var gameSetting = SettingOf<GameManagerSetting>();
        var characterSetting = SettingOf<CharacterManagerSetting>();

        GameManager = Start(new GameManager(), gameSetting);
        LogManager = Start(new LogManager(), SettingOf<LogManagerSetting>());
        AssetBundleManager = Start(new AssetBundleManager(), SettingOf<AssetBundleManagerSetting>());
        RecycleManager = Start(new RecycleManager(), SettingOf<RecycleManagerSetting>());
        ResourceManager = Start(new ResourceManager(), SettingOf<ResourceManagerSetting>());
        NetworkDevice = Start(new NetworkDevice(), SettingOf<NetworkManagerSetting>());
        DataManager = Start(new DataManager(), SettingOf<DataManagerSetting>());
        CharacterManager = Start(new CharacterManager(), characterSetting);
        ObjectManager = Start(new ObjectManager(), characterSetting);
        UIManager = Start(new UIManager(), SettingOf<UIManagerSetting>());
        UIManager.Init();
        ChatManager = Start(new ChatManager(), SettingOf<ChatManagerSetting>());
        SceneManager = Start(new SceneManager(), SettingOf<SceneManagerSetting>());
        AutoMoveManager = new AutoMoveManager();
        PathFinder = Owner.GetComponentInChildren<QXPathFinder>(includeInactive: true) ?? Owner.AddComponent<QXPathFinder>();
        EventTriggerManager = Start(new EventTriggerManager(), SettingOf<EventTriggerManagerSetting>());
        EnvironmentSettingManager = Start(new EnvironmentSettingManager(), Owner.GetComponentInChildren<EnvironmentSettingManagerSetting>());
        SoundManager = Start(new SoundManager(), SettingOf<SoundManagerSetting>());
        ConsoleManager = Start(new ConsoleManager());
        QuestManager = Start(new QXQuestManager());
        PartyManager = Start(new QXPartyManager());
        TimeManager = Start(new QXTimeManager());
        AutoInteractManager = Start(new AutoInteractPropManager());
        GuideNotificationManager = Start(new GuideNotificationManager());
        EventRewardManager = Start(new EventRewardInfoManager());
        RepeatMissionManager = Start(new RepeatMissionManager());
        TutorialManager = Start(new TutorialInfoManager());
        PushMessagingManager = Start(new PushMessagingManager());
        AttributionManager = Start(new AttributionManager(), Owner.GetComponent<AttributionManagerSetting>());
        CaptchaManager = Start(new CaptchaManager(), Owner.GetComponent<CaptchaManagerSetting>());
        GuardianExplorationInfoManager = Start(new GuardianExplorationInfoManager());
        LocalCoolTimeManager = Start(new LocalCoolTimeManager());
        AnalyticsManager = Start(new AnalyticsManager(), gameSetting);
        LoginManager = Start(new QXLoginManager(), SettingOf<QXLoginManagerSetting>());
        AppVerifying = Owner.GetComponent<AppVerifying>();
        PrepareDrives();
    }

    private static T Start<T>(T manager, ManagerSetting? setting = null) where T : IGlobalManager
    {
        manager.OnAppStart(setting);
        return manager;
    }

    /// <summary>The setting that was authored with the root object, or a new one with its default values.</summary>
    private T SettingOf<T>() where T : ManagerSetting, new()
    {
        if (Owner.GetComponentInChildren<T>() is { } authored) return authored;
        Log.Warning($"{typeof(T).Name} component is automatically created");
        return Owner.AddComponent<T>();
    }
}
