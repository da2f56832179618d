/*
 * Runs the screen of a dungeon room, from asking the service for a room to keeping the members'
 * places and models in step with the party. SetTab, SetQuickMatch and RequestParty lead to
 * FetchParty, which waits for the players and then calls OnUpdateUI. That takes the room from the
 * party manager into _party_info and builds the places the first time a room is there. Afterwards
 * OnJoin, OnLeave and OnChangeLeader change the places, a timer in OnUpdate refreshes connections,
 * and CatchUp compares the party with the places when the screen is enabled again.
 */
using Channel;
using DB;
using Engine.UI;
using MultiGame;
using TBL.DungeonTable;
using TBL.VIP;
using UIExtension;
using WaitingRoomChannel;

namespace Game;

/// <summary>The room in which a party gathers for a dungeon: who is there, where they go, and when.</summary>
public sealed partial class UIDungeonLobbyScene : UIBaseLobbyScene
{
    private const int LeaveQuestion = 2000190;
    private const int PartySetsOut = 200207, CompanionsFound = 200197, Searching = 200193;

    /// <summary>Seconds between two looks at the connections.</summary>
    private const float CheckInterval = 5;
    private const int PartyPlaces = 4, OpenInviteTab = 3;

    [Authored] private UIDungeonLobbyCharacterSlot _playerSlotPrefab = null!;

    /// <summary>One for each place, in their order.</summary>
    [Authored] private Rect[] _trnsPartySlots = [];
    [Authored] private UIDungeonLobbyPartyContainer _assetPartyLobbyContainer = null!;

    /// <summary>Where the feet of the members are on the screen.</summary>
    [Authored] private Rect[] _partyModelPosition = [];
    [Authored] private Rect[] _soloModelPosition = [];
    [Authored] private TextGraphic _txtChapterName = null!;
    [Authored] private TextGraphic _txtBossName = null!;
    [Authored] private Image _imgDungeon = null!;
    [Authored] private SceneObject _goHeroMode = null!;
    [Authored] private Button _btnStart = null!;
    [Authored] private Button _btnChangeDungeon = null!;
    [Authored] private Button _btnBtnDetailInfo = null!;
    [Authored] private Button _openInvite_Btn = null!;
    [Authored] private SceneObject _panelDungeonInfoPanel = null!;
    [Authored] private SceneObject _panelNoDungeonInfoPanel = null!;
    [Authored] private SceneObject _panelSerachQuickMatching = null!;
    [Authored] private TextGraphic _txtSerachQuickMatching = null!;
    [Authored] private SceneObject _panelStartGame = null!;
    [Authored] private TextGraphic _txtStartGame = null!;
    [Authored] private UIDungeonEntryWidget _dungeonEntryWidget = null!;

    /// <summary>
    /// Built once by BuildPlaces in the order of the rects, so an index here is the same as in
    /// Party.PartySlots. Empty means that no room has been shown yet; OnUpdateUI and OnEnabled both
    /// decide by that.
    /// </summary>
    private readonly List<UIDungeonLobbyPartyContainer> _partyContainers = [];
    /// <summary>
    /// Copied without a parent, so it does not follow this screen: it is shown, hidden and
    /// destroyed by hand.
    /// </summary>
    private UIDungeonLobbyCharacterSlot? _goPlayerSlot;
    /// <summary>
    /// The room as OnUpdateUI last found it. IsPartyRoom and Dungeon read it, so they notice
    /// another room only after the next OnUpdateUI.
    /// </summary>
    private WaitingRoomChannelBase? _party_info;
    private bool _quickMatchingMode;
    /// <summary>
    /// Keeps the info panel open while no dungeon is known, and holds back the popup in which the
    /// leader would choose one.
    /// </summary>
    private bool _isAutoQuickMatch;
    private float _elapsedCheckTime;

    private static QXPartyManager Party => Global.PartyManager;

    private static UIManager Screens => Global.UIManager;

    private bool IsPartyRoom => _party_info is { mode: eWaitingRoomMode.Invite };

    private DungeonInfo? Dungeon => DungeonInfo.Map_.GetValueOrDefault(_party_info?.tblIDX ?? 0);

    /// <summary>Opens a room of the player's own.</summary>
    public override void SetTab(int index)
    {
        base.SetTab(index);
        // The -1 stands for no dungeon chosen; if the room comes back with a tblIDX below 1,
        // FetchParty lets the leader choose.
        NetRequestCreateRoom(false, -1).LeaveRunning();
    }

    /// <summary>Looks for others who want to play a dungeon.</summary>
    public void SetQuickMatch(int dungeonID) => NetRequestCreateRoom(true, dungeonID).LeaveRunning();

    public void SetAutoQuickMatch() => _isAutoQuickMatch = true;

    /// <summary>Shows the party that the player has joined.</summary>
    public void RequestParty() => FetchParty().LeaveRunning();

    public void OnGotoTownPage()
    {
        if (IsSettingOut) return;
        if (Global.TutorialManager.IsPlaying()) GoHome();
        else Screens.OpenMsgPopup(LeaveQuestion, null, GoHome);
    }

    public override void InvitePartyResult(object[] evt) { }

    public override void OnInviteWaitingSlot(object[] evt) { }

    public override void OnQuickMatchingMode()
    {
        _panelSerachQuickMatching.SetActive(true);
        if (Dungeon is { } dungeon) _txtSerachQuickMatching.SetText(Searching, TextExtension.GetText(dungeon.Title));
        _quickMatchingMode = true;
        UpdateAutoRepeatStatus();
    }

    public override void OnUpdateUI()
    {
        _party_info = Party.PartyInfo;
        // With no room yet BuildPlaces adds nothing, the list stays empty and the next update
        // tries again.
        if (_partyContainers.Count == 0) BuildPlaces();
        var isHard = _party_info?.level == 1;
        _goPlayerSlot.Live()?.SetHeroModeBG(isHard);
        _goHeroMode.SetActive(isHard);
        var dungeon = Dungeon;
        if (dungeon is not null)
        {
            _txtChapterName.SetText(dungeon.Title);
            _txtBossName.SetText(dungeon.BossName);
            _imgDungeon.ShowSprite(Screens.GetIconSprite(dungeon.BackgroundImagePaht, true));
        }
        _RefreshDungeonEntryWidget([]);
        _btnStart.Interactable = _openInvite_Btn.Interactable = dungeon is not null && !IsSettingOut;
        _panelDungeonInfoPanel.SetActive(_isAutoQuickMatch || dungeon is not null);
        _panelNoDungeonInfoPanel.SetActive(!_isAutoQuickMatch && dungeon is null);
        ShowLeaderButtons();
        if (Level.Instance.Live()?.GetGameMgr<DungeonGameManager>() is not null && DungeonGameManager.AutoRepeatStopped)
            Screens.OpenUI<UIAutoRepeatResultPopup>(false)?.Show(null);
        DungeonGameManager.CancelStopAutoRepeat();
        UpdateAutoRepeatStatus();
    }

    public override void OnChangeLeader()
    {
        ShowLeaderButtons();
        foreach (var place in _partyContainers)
        {
            if (place.Peer is null) place.AddInviteSlot();
            else place.UpdateLeader();
        }
    }

    public override void OnJoin(NetCharacter peerInfo)
    {
        // A number outside the list is ignored. That covers a member who joins before the places
        // are built, since BuildPlaces reads Party.PartySlots itself.
        if (_partyContainers.ElementAtOrDefault(peerInfo.networkSceneID.Value) is not { } place) return;
        place.AddPartySlot(peerInfo);
        ShowModel(peerInfo);
        UpdateAutoRepeatStatus();
    }

    public override void OnLeave(int network)
    {
        if (_partyContainers.ElementAtOrDefault(network) is not { } place) return;
        // Peer has to be read before the place is turned into an invitation.
        TellWhoLeft(place.Peer);
        place.AddInviteSlot();
        _goPlayerSlot.Live()?.RemoveParty(network);
        UpdateAutoRepeatStatus();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        _elapsedCheckTime += deltaTime;
        if (_elapsedCheckTime <= CheckInterval) return;
        // The count starts again from zero, so the time by which it overshot is dropped: after a
        // look at 5.2 seconds the next one is again more than 5 seconds away.
        _elapsedCheckTime = 0;
        LookAtMembers().LeaveRunning();
    }

    protected override void OnNewDay() => _RefreshDungeonEntryWidget([]);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _goHeroMode.SetActive(false);
        (_txtChapterName.Text, _txtBossName.Text) = ("", "");
        Header?.SetSceneBackEvent(OnGotoTownPage);
        _btnStart.OnClick.Set(OnTapStart);
        _btnChangeDungeon.OnClick.Set(static () => Screens.OpenUI<UISelectDungeonPopup>(false));
        _btnBtnDetailInfo.OnClick.Set(static () => Screens.OpenUI<UILobbyDetailPopup>(false));
        _openInvite_Btn.OnClick.Set(static () => Screens.OpenUI<UIPartyInvitePopup>(false)?.SelectTab(OpenInviteTab));
        // Where the party goes is known once the service has answered.
        _panelDungeonInfoPanel.SetActive(false);
        _panelNoDungeonInfoPanel.SetActive(false);
        _panelSerachQuickMatching.SetActive(false);
        _panelStartGame.SetActive(false);
        _RefreshDungeonEntryWidget([]);
        _goPlayerSlot = _playerSlotPrefab.Copy();
        // The first look at the connections comes soon.
        _elapsedCheckTime = 3;
        DungeonGameManager.SetAutoRepeatOn(false, true);
        _autoRepeatOnOff_Obj.SetActive(false);
        _openInvite_Btn.Show(false);
        // The entries depend on the VIP level. OnDestroyed must detach the same method, or the
        // manager would go on calling a destroyed screen.
        Global.EventTriggerManager.AddListener(_RefreshDungeonEntryWidget, QXEventTriggerType.VIPLevelChanged);
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _goPlayerSlot.Show(true);
        // The first time there are no places yet, and BuildPlaces will fill them from the party
        // itself.
        if (_partyContainers.Count > 0) CatchUp();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _goPlayerSlot.Show(false);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.DetachListener(_RefreshDungeonEntryWidget, QXEventTriggerType.VIPLevelChanged);
        base.OnDestroyed();
        if (_goPlayerSlot) EngineObject.Destroy(_goPlayerSlot.Owner);
    }

    private static void GoHome() => Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.ReturnFromRoom();

    private async Task NetRequestCreateRoom(bool isQuickMatch, int dungeonID)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        _isAutoQuickMatch = isQuickMatch;
        // Only a row with isDungeon false makes it a raid. An id without a row gives null, which
        // does not match the pattern, so it is asked for as a dungeon.
        var world = DungeonInfo.Map_.GetValueOrDefault(dungeonID) is { isDungeon: false } ? eWorldType.Raid : eWorldType.Dungeon;
        if (await Party.RequestCreatePartyAsync(world, eWaitingRoomMode.Invite, dungeonID, 0))
        {
            // A film or a talk may have closed this screen meanwhile, and the character is in the room.
            if (this) await FetchParty();
            else Party.OpenLobby(world);
        }
        else if (this)
        {
            // Whoever was refused stands where he stood.
            Screens.CloseScene(false, false);
            QuickBuffPotionManager.AppearHUDBuffItemWidget(true);
        }
    }

    private async Task FetchParty()
    {
        await Party.RequestWaitingRoomPlayers();
        // The screen can be destroyed during the wait; the comparison with null then holds
        // although the method still runs.
        if (this == null) return;
        OnUpdateUI();
        Global.NetworkDevice.GetPartyPrx().Value?.RequestReadyAsync();
        // Only the leader of an invite room with no dungeon chosen gets the popup. IsPartyRoom
        // must come first, because it proves that _party_info is not null for the test after it.
        if (IsPartyRoom && _party_info!.tblIDX < 1 && Party.IsMeLeader() && !_isAutoQuickMatch) Screens.OpenUI<UISelectDungeonPopup>(false);
    }

    private async Task LookAtMembers()
    {
        if (!Party.IsInParty()) return;
        await Party.RequestWaitRoomConnectCondition();
        await Party.RefreshMembers();
        // Asked a second time because the player may have left the party, or the screen, during
        // the two requests.
        if (this == null || !Party.IsInParty()) return;
        foreach (var place in _partyContainers)
        {
            place.UpdatePlayerConnectCondition();
            place.UpdateReady();
        }
    }

    /// <summary>Shows what became of the party while another screen lay over this one.</summary>
    private void CatchUp()
    {
        for (var i = 0; i < _partyContainers.Count; i++)
        {
            var (place, member) = (_partyContainers[i], Party.PartySlots.ElementAtOrDefault(i)?.out_peers);
            // The same member keeps his model. Two empty places are equal as null on both sides,
            // players with the same tblID are told apart by CharacterUID, and for mercenaries
            // tblID alone decides. If a place showed player 7 and the party now has player 9
            // there, the old model goes and the new one comes.
            if (place.Peer?.tblID == member?.tblID && (place.Peer as NetPlayer)?.CharacterUID == (member as NetPlayer)?.CharacterUID) continue;
            _goPlayerSlot.Live()?.RemoveParty(i);
            if (member is null)
            {
                place.AddInviteSlot();
                continue;
            }
            place.AddPartySlot(member);
            ShowModel(member);
        }
        // OnUpdateUI does not touch the leader marks of the places, so OnChangeLeader has to run
        // as well.
        OnChangeLeader();
        OnUpdateUI();
    }

    private void BuildPlaces()
    {
        if (_party_info is null) return;
        var isParty = IsPartyRoom;
        if (_goPlayerSlot.Live() is { } stage)
        {
            stage.Initialize(isParty);
            // The layout is brought up to date before GetScreenPoint reads the rects, or the
            // models could be placed by old positions.
            Canvas.UpdateAll();
            stage.SetParentModel(UIDungeonLobbyCharacterSlot.GetScreenPoint(isParty ? _partyModelPosition : _soloModelPosition, Screens.GetUICamera()));
        }
        for (var i = 0; i < _trnsPartySlots.Length; i++)
        {
            // A party room shows four places, a room of another mode one; the rects beyond that
            // are hidden and get no container. In a solo room i = 0 passes 0 < 1 and is filled,
            // while i = 1 is hidden. As the skipped ones come last, container and rect keep the
            // same index.
            _trnsPartySlots[i].Show(i < (isParty ? PartyPlaces : 1));
            if (i >= (isParty ? PartyPlaces : 1)) continue;
            var place = _assetPartyLobbyContainer.Copy(_trnsPartySlots[i]);
            place.Show(true);
            _partyContainers.Add(place);
            if (Party.PartySlots.ElementAtOrDefault(i)?.out_peers is { } member)
            {
                place.AddPartySlot(member);
                ShowModel(member);
            }
            else
            {
                place.AddInviteSlot();
            }
        }
    }

    private void ShowModel(NetCharacter member)
    {
        // A player's model goes to the stage under his network number, the number that OnLeave
        // hands to RemoveParty. A mercenary is passed without one.
        if (member is NetPlayer player) _goPlayerSlot.Live()?.InitParty(player, player.networkSceneID.Value);
        else if (member is NetMercenary mercenary) _goPlayerSlot.Live()?.InitParty(mercenary);
    }

    private void ShowLeaderButtons()
    {
        var leads = IsPartyRoom && Party.IsMeLeader();
        _btnChangeDungeon.Show(leads);
        _btnStart.Show(leads);
        _openInvite_Btn.Show(leads);
    }

    private void _RefreshDungeonEntryWidget(object[] args)
    {
        // No room, or a negative tblIDX, takes the VIP row. From 0 up the number is looked up as a
        // dungeon, and if it has no row the widget keeps what it showed.
        if (_party_info is not { tblIDX: >= 0 } party)
        {
            if (Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level) is { } vip) _dungeonEntryWidget.Init(vip.DungeonEntryCount, 0);
        }
        else if (DungeonInfo.Map_.TryGetValue(party.tblIDX, out var dungeon))
        {
            var used = RecordHost.Player.dungeon.Find(record => record.id == dungeon.DungeonID)?.GetValidEntryCount(party.level) ?? 0;
            _dungeonEntryWidget.Init(used, party.level);
        }
    }
}
