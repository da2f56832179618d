/*
 * Runs the screen of a raid room and sends the player away when the raid is not open. Opening it
 * starts RequestPartyMethod, which waits for the players, fills the places and then lets
 * CheckEnterRaid look at the hours. From there _isWatching is true, and OnUpdate looks again when
 * the hour changes, until SendAway or _CloseScene ends the watch. Room and members are read from
 * the party manager each time, and _partySlots follows the order of Party.PartySlots.
 */
using Channel;
using Engine.Text;
using Engine.UI;
using MultiGame;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

/// <summary>The room in which a party gathers for a raid, as long as the raid is open.</summary>
public sealed partial class UIRaidLobbyScene : UIBaseLobbyScene
{
    private const int DissolveQuestion = 2010040, LeaveQuestion = 2010050, HoursEnded = 2010110, Closed = 2010120;
    private const int RaidBegins = 201360, Searching = 201430, OpenInviteTab = 3;

    [Authored] private Image _dungeonImg = null!;
    [Authored] private TextGraphic _txtBossName = null!;
    [Authored] private Button _btnBtnDetailInfo = null!;
    [Authored] private Button _openInviteBtn = null!;
    [Authored] private Button _btnStart = null!;

    /// <summary>One for each place, in their order.</summary>
    [Authored] private UIRaidLobbyPartyContainer[] _partySlots = [];
    [Authored] private SceneObject _panelStartGame = null!;
    [Authored] private TextGraphic _txtStartGame = null!;
    [Authored] private SceneObject _panelSerachQuickMatching = null!;
    [Authored] private TextGraphic _txtSerachQuickMatching = null!;

    /// <summary>The hour in which the opening hours were last looked at.</summary>
    private int _updateTime;
    /// <summary>
    /// True from the first answer of the service until the screen is to close. Outside that time
    /// OnUpdate does not check the hours and OnEnabled does not draw the members again.
    /// </summary>
    private bool _isWatching;

    private static QXPartyManager Party => Global.PartyManager;

    private static UIManager Screens => Global.UIManager;

    private static DungeonInfo? Raid => DungeonInfo.Map_.GetValueOrDefault(Party.PartyInfo?.tblIDX ?? 0);

    private static bool Leads => Party.PartyInfo is { mode: eWaitingRoomMode.Invite } && Party.IsMeLeader();

    /// <summary>Whether the raid is open at this hour.</summary>
    public bool checkEnterTime() => Raid is { } raid && NetworkDevice.Now.Hour >= raid.Open_Time && NetworkDevice.Now.Hour < raid.Close_Time;

    public void OnGotoTownPage()
    {
        // The party is on its way.
        if (IsAllowBackButton) Screens.OpenMsgPopup(Party.IsMeLeader() ? DissolveQuestion : LeaveQuestion, null, _CloseScene);
    }

    public override void InvitePartyResult(object[] evt) { }

    public override void OnInviteWaitingSlot(object[] evt) { }

    public override void OnQuickMatchingMode()
    {
        _panelSerachQuickMatching.SetActive(true);
        if (Raid is { } raid) _txtSerachQuickMatching.SetText(Searching, TextExtension.GetText(raid.Title));
    }

    public override void OnUpdateUI()
    {
        _btnStart.Show(Leads);
        _openInviteBtn.Show(Leads);
        // The buttons are set before this return, so they follow the leader even when the room has
        // no raid row.
        if (Raid is not { } raid) return;
        _dungeonImg.ShowSprite(Screens.GetIconSprite(raid.BackgroundImagePaht, true));
        _txtBossName.Text = $"{TextExtension.GetText(raid.Title)} / {TextExtension.GetText(raid.BossName)}";
    }

    public override void OnChangeLeader()
    {
        _btnStart.Show(Leads);
        _openInviteBtn.Show(Leads);
        for (var i = 0; i < _partySlots.Length; i++)
        {
            // An empty place needs AddInviteSlot again, because its invite button shows only for
            // the leader.
            if (Party.PartySlots.ElementAtOrDefault(i)?.out_peers is null) _partySlots[i].AddInviteSlot();
            else _partySlots[i].UpdateLeader();
        }
    }

    public override void OnJoin(NetCharacter peerInfo) => _partySlots.ElementAtOrDefault(peerInfo.networkSceneID.Value)?.AddPartySlot(peerInfo);

    public override void OnLeave(int network)
    {
        if (_partySlots.ElementAtOrDefault(network) is not { } place) return;
        // AddInviteSlot sets Peer to null, so the leaver must be told of first.
        TellWhoLeft(place.Peer);
        place.AddInviteSlot();
    }

    public override void OnGameStart()
    {
        base.OnGameStart();
        // From here on OnGotoTownPage does nothing, so the back button cannot leave a raid that is
        // starting.
        IsAllowBackButton = false;
        _panelStartGame.SetActive(true);
        if (Raid is { } raid) _txtStartGame.SetText(RaidBegins, TextExtension.GetText(raid.Title));
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // _updateTime starts at 0, so at any other hour the first update after the watch begins
        // looks once more; after that only a new hour does.
        if (!_isWatching || Party.PartyInfo is null || NetworkDevice.Now.Hour == _updateTime) return;
        _updateTime = NetworkDevice.Now.Hour;
        // The closing hour itself is outside: with Open_Time 10 and Close_Time 22, a look at 21
        // passes and one at 22 sends the player away.
        if (!checkEnterTime()) SendAway(HoursEnded);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnGotoTownPage);
        _btnBtnDetailInfo.OnClick.Set(static () => Screens.OpenUI<UILobbyDetailPopup>(false));
        _btnStart.OnClick.Set(OnTapStart);
        _openInviteBtn.OnClick.Set(static () => Screens.OpenUI<UIPartyInvitePopup>(false)?.SelectTab(OpenInviteTab));
        _panelSerachQuickMatching.SetActive(false);
        _panelStartGame.SetActive(false);
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
        // Only dungeons begin again by themselves, also for who has left a row of them.
        DungeonGameManager.SetAutoRepeatOn(false, false);
        RequestPartyMethod(CheckEnterRaid).LeaveRunning();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        foreach (var place in _partySlots) place.SetPortraitActorEnable(true);
        // While another screen lay over this one, somebody may have come or gone.
        if (_isWatching) ShowMembers();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // When the scene is torn down a place may be destroyed before this runs, so each is
        // tested.
        foreach (var place in _partySlots)
            if (place) place.SetPortraitActorEnable(false);
    }

    private async Task RequestPartyMethod(Action endAction)
    {
        await Party.RequestWaitingRoomPlayers();
        // The screen may have been destroyed during the wait, and then endAction must not run
        // either.
        if (this == null) return;
        OnUpdateUI();
        ShowMembers();
        Global.NetworkDevice.GetPartyPrx().Value?.RequestReadyAsync();
        endAction();
    }

    private void ShowMembers()
    {
        for (var i = 0; i < _partySlots.Length; i++)
        {
            if (Party.PartySlots.ElementAtOrDefault(i)?.out_peers is { } member) _partySlots[i].AddPartySlot(member);
            else _partySlots[i].AddInviteSlot();
        }
    }

    private void CheckEnterRaid()
    {
        // Set before the checks, because _CloseScene and SendAway both clear it again.
        _isWatching = true;
        if (Party.PartyInfo is null) _CloseScene();
        else if (!checkEnterTime()) SendAway(Closed);
    }

    /// <summary>Says once why nobody can stay.</summary>
    private void SendAway(int reason)
    {
        // Cleared at once and not when the message is confirmed, or OnUpdate could open a second
        // message at the next hour.
        _isWatching = false;
        Screens.OpenMsgPopup(reason, _CloseScene);
    }

    private void OnTapStart()
    {
        if (Raid is { } raid) SetOut(raid.PartyUserMax, () => RequestGameStart().LeaveRunning());
    }

    /// <summary>A second press would begin a second raid.</summary>
    private async Task RequestGameStart()
    {
        // The button stays off after a success; only a refusal gives it back, and only if the
        // screen still exists after the wait.
        _btnStart.Interactable = false;
        if (!await Party.RequestWaitingRoomGameStartAsync() && this) _btnStart.Interactable = true;
    }

    /// <summary>Back to the raids, on the page of this one. Closing leaves the party, so its raid is read before.</summary>
    private void _CloseScene()
    {
        _isWatching = false;
        // With the raid list in the history, closing is enough. Otherwise the list is opened anew
        // and told the raid; without a room that is 0, and an id that is not in the list changes
        // nothing there.
        if (Screens.HasUISceneHistory<UIRaidMatchModeScene>())
        {
            Screens.CloseScene(false, true);
            return;
        }
        var raid = Party.PartyInfo?.tblIDX ?? 0;
        Screens.CloseScene(false, false);
        Screens.OpenUIScene<UIRaidMatchModeScene>()?.SetDungeonInfo(raid);
    }
}
