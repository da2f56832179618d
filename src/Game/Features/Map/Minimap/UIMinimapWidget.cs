/*
 * Ties the minimap, the name of the place and the buttons to the present game mode and world.
 * InitializeHUD fills them at the start; MinimapSetting decides which buttons are offered and
 * whether the children are shown, and runs again when story mode begins or ends. While the widget
 * is enabled, global events also change the channel text and the name. OnUpdate turns the map key
 * into opening or closing the large map. World and mode are read from the game manager on each
 * use, so no copy of them can go stale here.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The map of the surroundings in the corner of the screen, with the name of the place and the buttons around it.</summary>
public sealed partial class UIMinimapWidget : UIHUD
{
    private const int NoMapPopup = 2500100, ChannelText = 61100002;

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

    /// <summary>
    /// Null while the level or its manager is missing, so callers must test the result before they
    /// use it.
    /// </summary>
    private static QXFollowCamera? FollowCamera => Level.Instance.Live()?.BaseGameMgr.Live()?.FollowCamera;

    /// <summary>
    /// Built anew on each read. Adding and removing still match, because two delegates to the same
    /// method of the same object are equal.
    /// </summary>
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
        // Shows the choice that the UI manager already holds; _SetMinimapRotation would only set
        // it there again.
        ShowRotation(Global.UIManager.minimapRotation);
        MinimapSetting();
        UpdateRegionName();
    }

    /// <summary>Shows the buttons that belong to this kind of world.</summary>
    public void MinimapSetting()
    {
        var mode = Ingame.TblGameMode;
        ReturnTown.Offer(Ingame.WorldType == eWorldType.HuntingField, OnTabReturnToCamp);
        // The patterns on the mode are false when it is null, so without a mode the world map and
        // camera buttons are withheld and the children hidden.
        _btnWorldMap.Offer(mode is { WorldMapButtonUse: true }, OnTabWorldMap);
        ChannelChangeBtn.Offer(Ingame.World.IsZone, OnClick_ChannelChange);
        UpdateChangeChannelBtn();
        linkCameraFreeset.Offer(mode is { UsableCameraIcon: true }, static () => FollowCamera?.ChangeCameraFreesetMode());
        if (FollowCamera is { } camera)
        {
            // Taking the handler off first keeps it subscribed once, however often this method
            // runs; otherwise each change of story mode would add one more call.
            camera.onFreesetChange -= OnFreesetChange;
            camera.onFreesetChange += OnFreesetChange;
        }
        // The event only tells of later changes, so the present preset is shown by hand, even when
        // there is no camera yet.
        OnFreesetChange();
        OfferShortcuts();
        ShowChildren(mode is { UsableMinimap: true });
    }

    public void UpdateRegionName() => RegionName.SetText(Ingame.World.NameOf(Ingame.IngameID) ?? "");

    /// <summary>Opens the large map of the place.</summary>
    public void OnTap()
    {
        var screens = Global.UIManager;
        // Story mode refuses the large map even where the mode would allow it, and a missing mode
        // counts as a refusal too.
        if (Ingame.IsStoryMode || Ingame.TblGameMode is not { UsableMinimapInfo: true })
        {
            screens.OpenMsgPopup(NoMapPopup);
            return;
        }
        screens.CloseUI<UIInventoryCharPage>(false);
        screens.CloseUI<UIInventoryEquipPage>(false);
        Ingame.World.OpenMap();
    }

    public void OnTabReturnToCamp()
    {
        // The world is checked again because this method can be called without the button. Only a
        // character known to be dead is refused; a missing one passes the negated pattern.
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
        // With the world in front the key opens the map. With another screen in front it closes
        // the expanded map, except while the player writes, when the key may belong to the text.
        if (Global.UIManager.IsWorldInFront) OnTap();
        else if (!Input.Writing) Global.UIManager.CloseUI<UIExpandMap>(false);
    }

    protected override void OnEnabled()
    {
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager.AddListener(listener, kind);
    }

    protected override void OnDisabled()
    {
        // Unlike OnEnabled this allows for a missing manager, so disabling the widget after the
        // manager is gone does not throw.
        foreach (var (listener, kind) in Listeners) Global.EventTriggerManager?.DetachListener(listener, kind);
    }

    private static bool IsDrawn<T>() where T : UIWidget => Global.UIManager.IsDrawn(typeof(T).Name);

    private static void OnClick_ChannelChange()
    {
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUI<UIChannelSelectPopup>(false);
    }

    /// <summary>
    /// Switches the direct children and not the widget's own object, so hiding the map does not
    /// disable the widget or take off its listeners.
    /// </summary>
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
        // One of the two buttons is offered at a time, and a tap asks for the opposite: while
        // rotation is on, the first one shows and sets it to false.
        _minimapRotationOnBtn.Offer(isOn, () => _SetMinimapRotation(false));
        _minimapRotationOffBtn.Offer(!isOn, () => _SetMinimapRotation(true));
        MiniMap.SetMinimapRotation(isOn);
    }

    private void UpdateChangeChannelBtn() => ChannelChangeText.SetText(ChannelText, (ulong)Ingame.ChannelUid);

    private void OnFreesetChange()
    {
        linkCameraFreesetText.SetText(Ingame.CameraFreesetType.ToString());
        // The number of the preset is the index of its picture: value 2 shows the third and hides
        // the rest. A value beyond the array shows none.
        for (var i = 0; i < linkCameraFreesetImage.Length; i++) linkCameraFreesetImage[i].Show(i == (int)Ingame.CameraFreesetType);
    }

    private void OnGuildMineWarStart(object[] args)
    {
        _guildMineWarScoreBtn.Show(IsDrawn<UIGuildMineWarScore>());
        // Replaces the name of the place until UpdateRegionName is called again; MinimapSetting
        // does not restore it.
        RegionName.SetText(GuildWorld.MineWarName);
    }

    private void OnZoneChannelChangeComplete(object[] args) => UpdateChangeChannelBtn();

    private void OnStoryModeChanged(object[] args) => MinimapSetting();
}
