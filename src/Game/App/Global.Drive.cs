namespace Game;

public sealed partial class Global
{
    private IGlobalManager[] _updated = [];
    private IGlobalManager[] _updatedLate = [];

    private void PrepareDrives()
    {
        _updated =
        [
            GameManager, LogManager, RecycleManager, ResourceManager, ObjectManager, UIManager, SoundManager, DataManager, NetworkDevice,
            CharacterManager, ChatManager, SceneManager, AssetBundleManager, EventTriggerManager, ConsoleManager, QuestManager, PartyManager,
            AnalyticsManager, LoginManager, TimeManager, AutoInteractManager, GuideNotificationManager, EventRewardManager,
            RepeatMissionManager, TutorialManager, PushMessagingManager, AttributionManager, GuardianExplorationInfoManager, LocalCoolTimeManager,
        ];
        // Late in the frame sound, data and network come before what they feed.
        _updatedLate =
        [
            GameManager, LogManager, RecycleManager, ResourceManager, SoundManager, DataManager, NetworkDevice, ObjectManager, UIManager,
            .. _updated[9..],
        ];
    }

    private void Drive()
    {
        var delta = Clock.Delta;
        foreach (var manager in _updated) manager.OnUpdate(delta);
    }

    private void DriveLate()
    {
        var delta = Clock.Delta;
        foreach (var manager in _updatedLate) manager.OnLateUpdate(delta);
    }

    private void DriveFixed()
    {
        foreach (var manager in _updated) manager.OnFixedUpdate(Clock.TickSeconds);
    }
}
