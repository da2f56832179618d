using LevelDesign;
using MultiGame;

namespace Game;

/// <summary>
/// Runs the game of one scene: begins it, fills the world with what the servers announce, and keeps the own character and the cameras.
/// Each kind of world derives its own; an override runs what it overrides, too.
/// </summary>
public partial class BaseGameManager : Component
{
    protected Commander? _player;
    protected QXCameraMan? _cameraMan;
    protected eTeamType _playerTeamType;

    /// <summary>The groups of monsters that lead through the level, and that of its boss.</summary>
    protected List<LDSpawnGroup> listSpanwGroupData = [];
    protected LDSpawnGroup bossSpawnGroup;

    /// <summary>The groups of contents that a reward opened and of which the player is still to hear.</summary>
    protected List<int> _contentsNotiIdList = [];

    /// <summary>The own character.</summary>
    public Commander? LocalPlayer => _player.Live();

    /// <summary>What the own character does by the player's hand.</summary>
    public BasePlayerController? PlayerController { get; set; }

    /// <summary>The own character as the channel announced it.</summary>
    public NetPlayer? MyPlayerPeer { get; protected set; }

    /// <summary>Where the way through the level leads next, if anywhere.</summary>
    public System.Numerics.Vector3? WayPointPos { get; set; }

    public float BattleElapsedTime { get; set; }

    public float BattleTimeExtended { get; set; }

    /// <summary>The channel knows that the scene stands.</summary>
    public bool IsChannelLoadingComplete { get; set; }

    public bool IsCreateEnable { get; protected set; } = true;

    /// <summary>The player acts here himself, and does not only look on.</summary>
    public bool LetsPlay { get; private set; } = true;

    /// <summary>There is fighting now. Its time begins anew when that changes.</summary>
    public bool IsInBattle
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) BattleElapsedTime = 0;
        }
    }

    /// <summary>The records of the character in play.</summary>
    public DB.game.PCTables GameDataTable
    {
        get => Global.DataManager.GameDataTable;
        set => Global.DataManager.GameDataTable = value;
    }

    public DB.game.mail.MailTables MailTable => Global.DataManager.MailTable;

    protected static IngameSetting Ingame => Global.GameManager.IngameSetting;

    protected static BaseNetworkManager? Network => Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>();

    protected static List<Commander> Commanders => Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders() ?? [];

    /// <summary>Follows the creation at once; the network manager comes later.</summary>
    public virtual void OnLevelStart(ManagerSetting managerSetting) => SetTimeToNormalSpeed();

    public virtual void OnLevelEnd() { }

    /// <summary>Every character calls this while it is set up, so that the world gives it the states that it needs here.</summary>
    public virtual void InitCharacter(Commander character) { }

    public void SetTimeToNormalSpeed() => Clock.TimeScale = 1;

    /// <summary>Plays the music of the scene.</summary>
    public void PlayBGM() => PlayBGM(Ingame.DungeonBgm);

    public void PlayBGM(string name) => BgmSound.PlayBGM(Global.AssetBundleManager.LoadAsset<SceneObject>(name));

    /// <summary>Shows a text over the world for some seconds.</summary>
    public void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts) =>
        Ingame.IngamePage.Live()?.AddScreenMessageText(type, text, sustainTime, blinkCycleTime, clearPrevTexts);

    /// <summary>Tells of contents that something opened.</summary>
    public void CheckContentNotiPopup(List<int> groups)
    {
        if (groups.Count > 0) Global.GuideNotificationManager.AddContentsPopupGroup(groups);
    }

    /// <summary>How much the bag holds.</summary>
    public int GetMaxInventoryCount() => GameDataTable.character.MaxInventoryCount;

    /// <summary>How many guardians the player can keep.</summary>
    public int GetMaxGuardianInventoryCount() => GameDataTable.guardianInfo.MaxInventoryCount;

    /// <summary>Lets the player play by stick, buttons and keys, or has him look on.</summary>
    public void SetActiveIngameControl(bool active)
    {
        LetsPlay = active;
        ShowIngameControl();
    }

    /// <summary>Shows the stick and the buttons while the level lets the player play and he does not lie there.</summary>
    public void ShowIngameControl()
    {
        if (Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller) is not { } control) return;
        var isShown = LetsPlay && LocalPlayer is not { Battle.IsDeathState: true };
        control.Owner.SetActive(isShown);
        QuickBuffPotionManager.AppearHUDBuffItemWidget(isShown);
        control.Initialize();
    }
}
