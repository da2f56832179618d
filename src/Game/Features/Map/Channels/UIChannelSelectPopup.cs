/*
 * Lets the player pick a channel of the current zone and move there. Opening the popup requests
 * the list; ShowChannels stores the reply, settles the selection and redraws the rows.
 * OnLateUpdate keeps the connect button's countdown current on each frame. Connect runs the checks
 * in turn and then requests the change, directly or through the ticket popup, and both ways report
 * to Finish. _selectedIndex points into _zoneChannelInfoList, or is -1 when nothing can be chosen.
 */
using DB;
using Engine.UI;
using OutGame;
using UIExtension;

namespace Game;

/// <summary>Moves the player to another channel of the zone.</summary>
public sealed partial class UIChannelSelectPopup : UIPopup
{
    private const float RefreshPause = 3;
    private const int LowestOpenStatus = 2;
    private const int Enter = 61110010, SecondsLeft = 130272, TitleNeeded = 100175, TitleRefused = 100178;

    [Authored] private Transform _channelSlotList_TF = null!;
    [Authored] private SceneObject _channelSlot_Obj = null!;
    [Authored] private Button _Connect_Btn = null!;
    [Authored] private TextGraphic _Connect_Btn_Text = null!;
    [Authored] private Button _Refresh_Btn = null!;
    [Authored] private Button _Cancel_Btn = null!;

    private ZoneChannelInfo[] _zoneChannelInfoList = [];

    /// <summary>Seconds between two changes.</summary>
    private float _retryTime;
    private int _selectedIndex = -1;

    /// <summary>The seconds that the button shows; 0 once it may be used.</summary>
    private int _shownSeconds = -1;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public Task UpdateChannelList() =>
        Requests.AskLobby(lobby => lobby.GetZoneChannelList(Ingame.IngameID), reply => ShowChannels(reply.outZoneChannelInfoArray.array ?? []));

    /// <summary>The choice stays, unless that channel cannot be entered.</summary>
    public void ShowChannels(ZoneChannelInfo[] channels)
    {
        // The reply may arrive after the popup has been destroyed.
        if (this == null) return;
        _zoneChannelInfoList = channels;
        // Brings the old index into the new list: -1 becomes 0, and 7 in a list of three becomes
        // 2. An empty list gives 0, which the next line turns into -1 before anything is read at
        // that index.
        _selectedIndex = Math.Clamp(_selectedIndex, 0, Math.Max(0, _zoneChannelInfoList.Length - 1));
        if (_zoneChannelInfoList.Length == 0 || IsShut(_zoneChannelInfoList[_selectedIndex])) _selectedIndex = Array.FindIndex(_zoneChannelInfoList, static info => !IsShut(info));
        UpdateChannelSlotList();
    }

    /// <summary>A channel that cannot be entered still tells its condition.</summary>
    public void OnClick_ChannelSlot(Transform slot, ZoneChannelInfo info, bool deactivate)
    {
        if (!deactivate)
        {
            // Searched by id, since the list may have been replaced since the row was drawn.
            _selectedIndex = Array.FindIndex(_zoneChannelInfoList, other => other.channelUid == info.channelUid);
            UpdateChannelSlotList();
            UpdateConnectButton();
        }
        if (ConditionOf(info, "\n", "\n") is { Length: > 0 } condition) Global.UIManager.OpenBaseTooltip(slot.Position, "", condition, 2);
    }

    /// <summary>Counts the seconds until the channel may be changed again.</summary>
    public void UpdateConnectButton()
    {
        if (_Connect_Btn == null) return;
        _Connect_Btn.Owner.SetActive(_selectedIndex >= 0);
        // Rounded up, so the button opens no earlier than the full wait: 10 seconds of wait with
        // 3.4 gone leaves 6.6, shown as 7. Once the time is past, the negative rest becomes 0.
        var left = (int)Math.Ceiling((Ingame.LastChangeZoneChannelTime.AddSeconds(_retryTime) - NetworkDevice.Now).TotalSeconds);
        left = Math.Max(0, left);
        // Runs each frame, so text and state are written just when the number changes.
        // _shownSeconds starts at -1, which no computed value equals, so the first pass with a
        // selection always writes.
        if (_selectedIndex < 0 || left == _shownSeconds) return;
        _shownSeconds = left;
        _Connect_Btn.Interactable = left == 0;
        _Connect_Btn_Text.Text = left == 0 ? TextExtension.GetText(Enter) : TextExtension.GetText(SecondsLeft, left);
    }

    public void OnClick_Connect()
    {
        if (_selectedIndex >= 0) Connect(_zoneChannelInfoList[_selectedIndex]).LeaveRunning();
    }

    public void OnClick_Refresh()
    {
        UpdateChannelList().LeaveRunning();
        if (_Refresh_Btn == null) return;
        _Refresh_Btn.Interactable = false;
        // RefreshBtnActivate is called by its name after the pause and makes the button usable
        // again.
        CallLater(nameof(RefreshBtnActivate), RefreshPause);
    }

    /// <summary>
    /// Ids of 0 or less never match, so unused entries among the refused titles shut nobody out.
    /// </summary>
    public bool HasTitleId(short titleId) =>
        titleId > 0 && RecordHost.Player.title.Exists(record => record.title_id.Contains(titleId));

    public void OnBackButton() => OnClose(true);

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        UpdateConnectButton();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _channelSlot_Obj.Show(false);
        _Cancel_Btn.OnClick.Set(OnBackButton);
        _Refresh_Btn.OnClick.Set(OnClick_Refresh);
        _Connect_Btn.OnClick.Set(OnClick_Connect);
        // Hides the connect button until a list has arrived and an open channel is selected.
        _selectedIndex = -1;
        _retryTime = eConstValue.FIELD_CHANNEL_REFRESH_TIME.GetConstValue();
        UpdateConnectButton();
        UpdateChannelList().LeaveRunning();
    }

    /// <summary>
    /// The channel one is in counts as shut, as do statuses 0 and 1.
    /// </summary>
    private static bool IsShut(ZoneChannelInfo info) => info.channelUid == Ingame.ChannelUid || (uint)info.status < LowestOpenStatus;

    /// <summary>
    /// The order matters: the portal check closes the popup on failure, while a title that is
    /// missing or refused shows a message and leaves the list open for another choice. A ticket is
    /// asked for after the titles have passed.
    /// </summary>
    private async Task Connect(ZoneChannelInfo channel)
    {
        Global.AutoMoveManager.StopAutoMove();
        if (!ZoneTravel.CheckPortal())
        {
            OnClose(true);
            return;
        }
        if (channel.need_title_id > 0 && !HasTitleId((short)channel.need_title_id)) Global.UIManager.OpenMsgPopup(TitleNeeded);
        else if (channel.except_title_id is { } refused && Array.Exists(refused, id => HasTitleId((short)id))) Global.UIManager.OpenMsgPopup(TitleRefused);
        else if (NeedsTicket()) AskForTicket(channel);
        else Finish(await Main.Instance.RequestChangeZoneChannel(channel.channelUid));
    }

    private static bool NeedsTicket() =>
        Ingame.World.IsZone && TBL.WorldMap.Zone.Find(Ingame.IngameID) is { NeedTicket: true };

    private void AskForTicket(ZoneChannelInfo channel)
    {
        // The ticket popup takes over the change and gets Finish as its callback; without an
        // entrance ticket this popup closes.
        if (UIUsePortalMsgPopup.CheckEntranceTicket(Ingame.IngameID)) Global.UIManager.OpenUI<UIUsePortalMsgPopup>(false)?.Init(channel.channelUid, Finish);
        else OnClose(true);
    }

    /// <summary>What did not work may work with the present list.</summary>
    private void Finish(bool isDone)
    {
        // The popup may have been closed while the request was under way.
        if (this == null) return;
        if (isDone) OnClose(true);
        else UpdateChannelList().LeaveRunning();
    }

    private void RefreshBtnActivate()
    {
        _Refresh_Btn.Interactable = true;
    }
}
