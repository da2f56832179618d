/*
 * Lets the player pay for a trip to one zone with scrolls or pearls. Init must come first: it
 * stores the zone and the callback, shows prices and holdings, and starts the countdown if
 * ZoneTravel.HasWays is true. The pay buttons all go through Pay, which asks the server, closes
 * the popup and moves the character before it calls back. When the time runs out, the popup closes
 * and the callback hears false if walking is possible.
 */
using DB;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Offers other ways to pay for a portal when no points are left: scrolls, or pearls for one point or all of them.</summary>
public sealed partial class UINotEnoughPortalMsgPopup : UIPopup
{
    private const int CostText = 160120, HeldText = 160100, Countdown = 10050030, ComeBack = 927000304;

    [Authored] private TextGraphic _textSubDesc = null!;
    [Authored] private TextGraphic _comeBack = null!;
    [Authored] private TextGraphic _txtUseMoveCoveryValue = null!;
    [Authored] private TextGraphic _txtOncePortalValue = null!;
    [Authored] private TextGraphic _txtAllRecoveryValue = null!;
    [Authored] private TextGraphic _txtPlayerRecoveryValue = null!;
    [Authored] private TextGraphic _txtPlayerCashValue = null!;
    [Authored] private Button _btnUseMoveRecovery = null!;
    [Authored] private Button _btnOnceRecovery = null!;
    [Authored] private Button _btnAllRecovery = null!;

    /// <summary>
    /// Its IsAsking flag does two things: it holds the countdown during a request and makes Pay
    /// drop a second tap.
    /// </summary>
    private readonly AnswerTime _time = new();
    private int _zoneID;
    private Action<bool>? callback;

    /// <param name="action">Hears true once the portal takes the player, false when he walks, and nothing when he stays.</param>
    public void Init(int zoneID, Action<bool>? action)
    {
        (_zoneID, callback) = (zoneID, action);
        _comeBack.SetText(ComeBack, UIUsePortalMsgPopup.Allowance);
        _textSubDesc.Show(ZoneTravel.HasWays);
        // Without Begin the countdown has no text and Pass stays false, so the popup waits without
        // limit.
        if (ZoneTravel.HasWays) _time.Begin(_textSubDesc, Countdown);

        var player = RecordHost.Player;
        // Scrolls may lie in several stacks, which are added up: 3 and 4 count as 7.
        var (scrolls, pearls) = (player.GetConsumeItemList(eInvenItemType.TransportationScroll).Sum(static stack => stack.count), player.GetCostType(eCostType.BonusCash));
        ShowCost(_txtUseMoveCoveryValue, eConstValue.TRANSPORTATION_SCROLL_NEED_AMOUNT, scrolls);
        ShowCost(_txtOncePortalValue, eConstValue.TRANSPORTATION_RECOVERY_ONCE_PRICE, pearls);
        ShowCost(_txtAllRecoveryValue, eConstValue.TRANSPORTATION_RECOVERY_ALL_PRICE, pearls);
        // Only the scroll button is disabled when too few are held; the pearl buttons stay usable
        // and leave the answer to the server.
        _btnUseMoveRecovery.Interactable = scrolls >= eConstValue.TRANSPORTATION_SCROLL_NEED_AMOUNT.GetConstValue();
        if (Array.Find(Item.Array_, static item => item.InventoryType == eInvenItemType.TransportationScroll) is { } scroll)
            _txtPlayerRecoveryValue.SetText(HeldText, player.GetItemCountByStorage(scroll.ID));
        _txtPlayerCashValue.SetText(HeldText, pearls);
    }

    public void OnTapUseMoveRecovery() =>
        Pay(async () => await ItemMananger.UseItemTransportation(_zoneID) is var answer && !NetworkException.PacketErrCheck(answer)).LeaveRunning();

    public void OnTapOnceRecovery() => Pay(() => Requests.Ask(server => server.RecoveryOnceTransportationPoint(_zoneID))).LeaveRunning();

    public void OnTapAllRecovery() => Pay(() => Requests.Ask(server => server.RecoveryAllTransportationPoint(_zoneID))).LeaveRunning();

    public void OnTapCancel() => OnClose(false);

    public override void OnUpdate(float deltaTime)
    {
        if (!_time.Pass(deltaTime)) return;
        // The popup closes even when CheckWalk then refuses, in which case the callback hears
        // nothing.
        OnClose(false);
        if (!ZoneTravel.CheckWalk()) return;
        // Time that runs out counts as the choice to walk, and is stored under the key of
        // UIUsePortalMsgPopup.
        Preferences.SetInt(UIUsePortalMsgPopup.LastChoiceKey, 0);
        callback?.Invoke(false);
    }

    /// <summary>All points are back, and nobody has to pay.</summary>
    protected override void OnNewDay()
    {
        // A payment under way keeps its popup, because Pay still has to close it and call back.
        if (_time.IsAsking) return;
        _time.End();
        OnClose(false);
        Global.UIManager.OpenUI<UIUsePortalMsgPopup>(false).Live()?.Init(_zoneID, callback);
    }

    private static void ShowCost(TextGraphic text, eConstValue price, long held)
    {
        var cost = price.GetConstFloatValue();
        // Holding exactly the price is enough: with a price of 30, 30 held keeps the usual colour
        // and 29 turns it red.
        var color = cost > held ? $"#{Utility.ColorToHex(Const.UIColor.Red_NotEnoughValue)}" : "text";
        text.SetText(CostText, $"<color={color}>{(int)cost}</color>");
    }

    private async Task Pay(Func<Task<bool>> request)
    {
        if (_time.IsAsking || !Main.Instance.CheckChannel()) return;
        // When the portal can no longer be used, the popup closes before anything is paid, and the
        // callback is not called.
        if (!ZoneTravel.CheckPortal())
        {
            OnClose(false);
            return;
        }
        _time.IsAsking = true;
        var isPaid = await request();
        _time.IsAsking = false;
        // A refused payment leaves the popup open, and the countdown goes on from where it was
        // held.
        if (!isPaid) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // Ended before the wait below, so that the time cannot run out and report a walk while the
        // character is being moved.
        _time.End();
        OnClose(false);
        // Without a character the callback hears true at once; with one, only if ReturnTownAction
        // succeeds.
        if (OwnPlayer.Current is not { } player || await player.ReturnTownAction(_zoneID)) callback?.Invoke(true);
    }
}
