using Engine.UI;
using TBL.GuildTable;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game;

/// <summary>The map of the surroundings in the corner of the screen, with the name of the place and the buttons around it.</summary>
public sealed partial class UIMinimapWidget : UIHUD
{
    private const int NoMapPopup = 2500100, ChannelText = 61100002;
    private const int MineAttack = 62000601, MineDefence = 62000602, Tower = 42000000, Velmarch = 43000010, VelmarchFloor = 43000060, Race = 121000, Crews = 44000250, Duel = 44000240;

    [Authored] private UIMinimap MiniMap = null!;
    [Authored] private TextGraphic RegionName = null!;
    [Authored] private Button ChannelChangeBtn = null!;
    [Authored] private TextGraphic ChannelChangeText = null!;
    [Authored] private Button ReturnTown = null!;
    [Authored] private Button _btnWorldMap = null!;
    [Authored] private Button linkCameraFreeset = null!;
    [Waiting("The button shows a sign instead.")]
    [Authored] private TextGraphic? linkCameraFreesetText;

    /// <summary>One picture for each preset of the camera.</summary>
    [Authored] private SceneObject?[] linkCameraFreesetImage = [];

    /// <summary>Shown while the map turns with the camera.</summary>
    [Authored] private Button _minimapRotationOnBtn = null!;
    [Authored] private Button _minimapRotationOffBtn = null!;

    /// <summary>Opens the zone's map, and closes it again.</summary>
    [Authored] private Key _key;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static QXFollowCamera? FollowCamera => Level.Instance.Live()?.BaseGameMgr.Live()?.FollowCamera;

    private static string MineWarName => TextExtension.GetText(GuildManager.MineWarInfo._isInAttack ? MineAttack : MineDefence);

    private (QXEventTrigger, QXEventTriggerType)[] Listeners =>
    [
        (OnGuildMineWarStart, QXEventTriggerType.GuildMineWarStart),
        (OnZoneChannelChangeComplete, QXEventTriggerType.ZoneChannelChangeComplete),
        (OnStoryModeChanged, QXEventTriggerType.StoryModeBegin),
        (OnStoryModeChanged, QXEventTriggerType.StoryModeLeave),
    ];

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        MiniMap.InitializeFromCurrentMap();
        ShowRotation(Global.UIManager.minimapRotation);
        MinimapSetting();
        UpdateRegionName();
    }

    /// <summary>Shows the buttons that belong to this kind of world.</summary>
    public void MinimapSetting()
    {
        var mode = Ingame.TblGameMode;
        ReturnTown.Offer(Ingame.WorldType == eWorldType.HuntingField, OnTabReturnToCamp);
        _btnWorldMap.Offer(mode is { WorldMapButtonUse: true }, OnTabWorldMap);
        ChannelChangeBtn.Offer(Ingame.WorldType is eWorldType.Town or eWorldType.HuntingField, OnClick_ChannelChange);
        UpdateChangeChannelBtn();
        linkCameraFreeset.Offer(mode is { UsableCameraIcon: true }, static () => FollowCamera?.ChangeCameraFreesetMode());
        if (FollowCamera is { } camera)
        {
            camera.onFreesetChange -= OnFreesetChange;
            camera.onFreesetChange += OnFreesetChange;
        }
        OnFreesetChange();
        OfferShortcuts();
        ShowChildren(mode is { UsableMinimap: true });
    }

    public void UpdateRegionName() => RegionName.SetText(NameOfRegion(Ingame.IngameID) ?? "");

    /// <summary>Opens the large map of the place.</summary>
    public void OnTap()
    {
        var screens = Global.UIManager;
        if (Ingame.IsStoryMode || Ingame.TblGameMode is not { UsableMinimapInfo: true })
        {
            screens.OpenMsgPopup(NoMapPopup);
            return;
        }
        screens.CloseUI<UIInventoryCharPage>(false);
        screens.CloseUI<UIInventoryEquipPage>(false);
        if (Ingame.WorldType == eWorldType.GuardianRun) screens.OpenUIScene<UIGuardianFestival>().Live()?.SetTab(1, true);
        else screens.OpenUI<UIExpandMap>(false).Live()?.SetMapInfo(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, openFromMinimap: true);
    }

    public void OnTabReturnToCamp()
    {
        if (Ingame.WorldType == eWorldType.HuntingField && OwnPlayer.Current is not { Battle.IsDeathState: true })
            Global.UIManager.OpenUI<UIReturnTownPopup>(false);
    }

    public void OnTabWorldMap() => Global.UIManager.OpenUIScene<UIWorldMapScene>(true);

    public void OnDungeonGameStart() => ShowChildren(false);

    public void OnDungeonGameWarp() => ShowChildren(true);

    /// <summary>Shows a character by its present side.</summary>
    public void UpdateIconSprite(Commander? commander_) => MiniMap.Live()?.UpdateIconSprite(commander_);

    public override void OnUpdate(float deltaTime)
    {
        if (_key == Key.None || !Input.WentDown(_key) || MiniMap == null || !MiniMap.Owner.Active) return;
        if (Global.UIManager.IsWorldInFront) OnTap();
        else if (!Input.Writing) Global.UIManager.CloseUI<UIExpandMap>(false);
    }

    protected override void OnEnabled()
    {
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager.AddListener(listener, kind);
    }

    protected override void OnDisabled()
    {
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager?.DetachListener(listener, kind);
    }

    private static bool IsDrawn<T>() where T : UIWidget => Global.UIManager.IsDrawn(typeof(T).Name);

    private static string? NameOfRegion(int id) => Ingame.WorldType switch
    {
        eWorldType.Guild when GuildManager.MineWarInfo._isInMineWar && GuildZone.Map_.GetValueOrDefault(id) is { ZoneType: eGuildZoneType.Mine } => MineWarName,
        eWorldType.Guild => PlaceNames.OfGuildZone(id),
        eWorldType.Dungeon or eWorldType.Raid => PlaceNames.OfBoss(id),
        eWorldType.ChallengeTower => TextExtension.GetText(Tower),
        eWorldType.Velmarch => id < 1 ? TextExtension.GetText(Velmarch) : TextExtension.GetText(VelmarchFloor, id),
        eWorldType.DailyDungeon => DungeonPlayInfo.Map_.TryGetValue(id, out var errand) ? TextExtension.GetText(errand.Title, errand.NeedLevel) : null,
        eWorldType.GuardianRun => TextExtension.GetText(Race),
        eWorldType.PVPHonor => TextExtension.GetText(Crews),
        eWorldType.PVPCrimsonBattle => TextExtension.GetText(Duel),
        _ => PlaceNames.OfZone(id),
    };

    private static void OnClick_ChannelChange()
    {
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUI<UIChannelSelectPopup>(false);
    }

    private void ShowChildren(bool isShown)
    {
        foreach (var child in Transform.Children) child.Owner.SetActive(isShown);
    }

    private void _SetMinimapRotation(bool value_)
    {
        Global.UIManager.SetMinimapRotation(value_);
        ShowRotation(value_);
    }

    private void ShowRotation(bool isOn)
    {
        _minimapRotationOnBtn.Offer(isOn, () => _SetMinimapRotation(false));
        _minimapRotationOffBtn.Offer(!isOn, () => _SetMinimapRotation(true));
        MiniMap.SetMinimapRotation(isOn);
    }

    private void UpdateChangeChannelBtn() => ChannelChangeText.SetText(ChannelText, (ulong)Ingame.ChannelUid);

    private void OnFreesetChange()
    {
        linkCameraFreesetText.SetText(Ingame.CameraFreesetType.ToString());
        for (var i = 0; i < linkCameraFreesetImage.Length; i++) linkCameraFreesetImage[i].Show(i == (int)Ingame.CameraFreesetType);
    }

    private void OnGuildMineWarStart(object[] args)
    {
        _guildMineWarScoreBtn.Show(IsDrawn<UIGuildMineWarScore>());
        RegionName.SetText(MineWarName);
    }

    private void OnZoneChannelChangeComplete(object[] args) => UpdateChangeChannelBtn();

    private void OnStoryModeChanged(object[] args) => MinimapSetting();
}
