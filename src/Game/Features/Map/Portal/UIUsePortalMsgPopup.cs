using DB;
using Engine.UI;
using TBL.ItemTable;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>
/// Offers a portal to a zone, for a transportation point or an entrance ticket. Who does not answer in time goes as he went the last time, by
/// portal or on foot. Who opens it by himself calls one of the two <c>Init</c>.
/// </summary>
public sealed partial class UIUsePortalMsgPopup : UIPopup
{
    /// <summary>1 after a portal, 0 after a walk.</summary>
    internal const string LastChoiceKey = "GamePlay_ZoneMoveUse_DefaultType";

    /// <summary>Says that no points are left, and when there are so many again.</summary>
    internal const int ComeBack = 927000301;

    private const int TakesYou = 410211, UseToken = 410212, GetTokens = 927000303;
    private const int NoTicketPopup = 4400000, ClosedPopup = 4400040;
    private const int TicketText = 54012000, TicketWarningText = 54012010, PortalCountdown = 10050000, WalkCountdown = 10050010;

    [Authored] private SceneObject _useTransportation_Obj = null!;
    [Authored] private TextGraphic _textTicketWarning = null!;

    /// <summary>The countdown.</summary>
    [Authored] private TextGraphic _textMainDesc = null!;

    /// <summary>The destination.</summary>
    [Authored] private TextGraphic _textSubDesc = null!;
    [Authored] private TextGraphic _textTxtPortalValue = null!;
    [Authored] private TextGraphic _moveDesc = null!;
    [Authored] private Button _btnOk = null!;
    [Authored] private TextGraphic _textOk = null!;
    [Authored] private Button _btnCancel = null!;
    [Authored] private Button _btnNoPortal = null!;

    [Authored] private SceneObject _useEntranceTicket_Obj = null!;
    [Authored] private TextGraphic _entranceTickDesc_Text = null!;
    [Authored] private UIItemRewardContainer _entranceTicketSlot = null!;
    [Authored] private Button _btnTicketTooltip = null!;
    [Authored] private TextGraphic _entranceTicketItemName_Text = null!;
    [Authored] private Button _entranceTicketCancel_Btn = null!;
    [Authored] private Button _entranceTicketOK_Btn = null!;

    private readonly AnswerTime _time = new();
    private Zone _tblZone = null!;
    private Action<bool>? callback;
    private bool _isDefaultWarpType;

    /// <summary>Offers a zone. Whoever only steps out of his guild's hall into it is not asked.</summary>
    /// <param name="action">Hears true once the portal takes the player, false when he walks, and nothing when he stays.</param>
    public static void Offer(int zoneID, Action<bool>? action)
    {
        if (BaseGameManager.IsBehindTheDoor(zoneID))
        {
            Level.Instance!.GetGameMgr<BaseGameManager>()!.OutgameTransition_RecentPlayZone();
            action?.Invoke(true);
            return;
        }
        Global.UIManager.OpenUI<UIUsePortalMsgPopup>(false).Live()?.Init(zoneID, action);
    }

    /// <summary>For who sets out without a question: a lesson that leads to this window would begin anew behind the gate.</summary>
    public static void EndLesson() => Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.OpenUI, 0, nameof(UIUsePortalMsgPopup));

    /// <summary>Whether the player may enter a zone now; tells him when a ticket or the hour is the reason why not.</summary>
    public static bool CheckEntranceTicket(int zoneId)
    {
        if (!Zone.Map_.TryGetValue(zoneId, out var zone)) return false;
        if (!zone.NeedTicket) return true;
        if (!ZoneScheduler.Map_.TryGetValue(zoneId, out var schedule)) return false;
        var now = NetworkDevice.Now;
        var hasTicket = RecordHost.Player.consume_inventory.Exists(item => item.item_id == schedule.TicketItemID);
        if (hasTicket && OpeningWindow.OfWeek(schedule, now).Any(window => window.Holds(now))) return true;
        if (hasTicket) Global.UIManager.OpenMsgPopup(ClosedPopup, null, null, OpeningWindow.After(schedule, now).Describe());
        else Global.UIManager.OpenMsgPopup(NoTicketPopup);
        return false;
    }

    /// <summary>The points that the character has spent since they were last given back.</summary>
    public static int GetUsedTransportationPoint() =>
        RecordHost.Player.reset_date_list.Find(static used => used.type == eResetDateType.TransportationPoint && used.reset_date > NetworkDevice.Now)?.count ?? 0;

    /// <summary>Offers a zone.</summary>
    /// <param name="action">Hears true once the portal takes the player, false when he walks, and nothing when he stays.</param>
    public void Init(int zoneID, Action<bool>? action)
    {
        if (!Begin(Zone.Map_.GetValueOrDefault(zoneID), action)) return;
        if (_tblZone.NeedTicket) ShowTicket(RequestActionAsync);
        else ShowTransportation();
    }

    /// <summary>Offers another channel of the present zone, which takes a ticket.</summary>
    /// <param name="action">Hears whether the change has worked.</param>
    public void Init(ChannelUid channelUid, Action<bool>? action)
    {
        if (Begin(ZoneTravel.TicketZone, action)) ShowTicket(ChangeChannel);

        async Task ChangeChannel()
        {
            var isChanged = await Main.Instance.RequestChangeZoneChannel(channelUid);
            callback?.Invoke(isChanged);
        }
    }

    public void OnTapOk()
    {
        if (IsFree || PointsLeft > 0)
        {
            RequestActionAsync().LeaveRunning();
            return;
        }
        OnClose(false);
        Global.UIManager.OpenUI<UINotEnoughPortalMsgPopup>(false).Live()?.Init(_tblZone.ZoneID, callback);
    }

    public void OnTapNoPortal()
    {
        OnClose(false);
        if (!ZoneTravel.CheckWalk()) return;
        Preferences.SetInt(LastChoiceKey, 0);
        callback?.Invoke(false);
    }

    public void OnTapCancel() => OnClose(false);

    public override void OnUpdate(float deltaTime)
    {
        if (!_time.Pass(deltaTime)) return;
        if (_isDefaultWarpType) OnTapOk();
        else OnTapNoPortal();
    }

    /// <summary>All points are back.</summary>
    protected override void OnNewDay()
    {
        if (!_tblZone.NeedTicket && !_time.IsAsking) ShowTransportation();
    }

    /// <summary>A ticket pays for the way there and back.</summary>
    private bool IsFree => _tblZone.NeedTicket || ZoneTravel.TicketZone is not null;

    private bool Begin(Zone? zone, Action<bool>? action)
    {
        if (zone is null)
        {
            OnClose(true);
            return false;
        }
        (_tblZone, callback) = (zone, action);
        _useEntranceTicket_Obj.Show(zone.NeedTicket);
        _useTransportation_Obj.Show(!zone.NeedTicket);
        _btnCancel.Offer(true, OnTapCancel);
        return true;
    }

    private void ShowTicket(Func<Task> enter)
    {
        if (!ZoneScheduler.Map_.TryGetValue(_tblZone.ZoneID, out var schedule))
        {
            OnClose(false);
            return;
        }
        _entranceTickDesc_Text.SetText(TicketText, TextExtension.GetText(_tblZone.Title));
        if (Item.Map_.TryGetValue(schedule.TicketItemID, out var ticket))
        {
            _entranceTicketSlot.Init(ticket);
            _entranceTicketItemName_Text.SetText(ticket.Name);
            _btnTicketTooltip.Offer(
                Global.UIManager.IsDrawn(nameof(UIItemToolTipWidget)), () => Global.UIManager.OpenItemTooltip(_btnTicketTooltip!.Transform.Position, ticket.ID));
        }
        _entranceTicketCancel_Btn.Offer(true, OnTapCancel);
        _entranceTicketOK_Btn.Offer(true, () =>
        {
            // The zone may have closed while the player made up his mind.
            if (CheckEntranceTicket(_tblZone.ZoneID)) enter().LeaveRunning();
            else OnClose(false);
        });
    }

    private void ShowTransportation()
    {
        var left = ZoneTravel.TicketZone;
        _textTicketWarning.Show(left is not null);
        if (left is not null) _textTicketWarning.SetText(TicketWarningText, TextExtension.GetText(left.Title));
        foreach (var text in (TextGraphic?[])[_moveDesc, _textTxtPortalValue]) text.Show(left is null);
        _textSubDesc.SetText(_tblZone.Title);

        _textTxtPortalValue.SetText($"{PointsLeft}/{Allowance}");
        _moveDesc.SetText(PointsLeft > 0 ? TakesYou : ComeBack, Allowance);
        _textOk.SetText(left is null && PointsLeft <= 0 ? GetTokens : UseToken);
        _btnOk.Offer(true, OnTapOk);
        var canWalk = left is null && ZoneTravel.HasWays;
        _btnNoPortal.Offer(canWalk, OnTapNoPortal);
        _isDefaultWarpType = Preferences.GetInt(LastChoiceKey) == 1;
        Prefer(canWalk && !_isDefaultWarpType ? _btnNoPortal : _btnOk);
        var isTimed = left is null && (canWalk || _isDefaultWarpType);
        _textMainDesc.Show(isTimed);
        if (isTimed) _time.Begin(_textMainDesc, _isDefaultWarpType ? PortalCountdown : WalkCountdown);
    }

    /// <summary>The return key presses it, too.</summary>
    private void Prefer(Button preferred)
    {
        foreach (var button in (Button[])[_btnNoPortal, _btnOk])
        {
            button.GetComponent<ButtonLook>()!.Kind = button == preferred ? ButtonKind.Main : ButtonKind.Secondary;
            button.GetComponent<ReturnKey>()!.Enabled = button == preferred;
        }
    }

    private async Task RequestActionAsync()
    {
        if (!Main.Instance.CheckChannel()) return;
        if (!ZoneTravel.CheckPortal())
        {
            OnClose(false);
            return;
        }
        _time.IsAsking = true;
        var isPaid = IsFree || await Requests.Ask(server => server.UseTransportationPoint(_tblZone.ZoneID));
        _time.IsAsking = false;
        if (!isPaid) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        Preferences.SetInt(LastChoiceKey, 1);
        Global.UIManager.CloseUI(this, false);
        if (OwnPlayer.Current is not { } player || await player.ReturnTownAction(_tblZone.ZoneID)) callback?.Invoke(true);
    }

    /// <summary>How many points a character has each day.</summary>
    internal static int Allowance => RecordHost.Player.vipInfo.tblVipInfo?.TransportationPoint ?? 0;

    /// <summary>At midnight all of them are back, also while an offer is open.</summary>
    internal static int PointsLeft => Allowance - GetUsedTransportationPoint();
}
