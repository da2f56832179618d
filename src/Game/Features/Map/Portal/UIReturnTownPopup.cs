/*
 * Lists the open towns other than the present one and takes the character to the one that is
 * tapped. InitializeWidget builds the list and shows the price, which is shown again on a new day.
 * A tap either hands over to UINotEnoughPortalMsgPopup when points are needed and none are left,
 * or goes to RequestActionAsync, which uses the points and starts the trip. Buttons, texts and
 * _zoneID share one index, so their order must stay the same.
 */
using DB;
using Engine.UI;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>Takes the character to one of the towns that it knows, unless it is there.</summary>
public sealed partial class UIReturnTownPopup : UIPopup
{
    private const int PointsText = 160070, TicketWarningText = 54012010, TakesYou = 927000203;

    [Authored] private Button _btnExit = null!;
    [Authored] private TextGraphic[] _txtTowns = [];
    [Authored] private Button[] _btnTowns = [];

    /// <summary>The points that are left.</summary>
    [Authored] private TextGraphic linkTxtZoneMoveValue = null!;

    /// <summary>Shown instead of what a way costs when the character leaves a zone to which only a ticket leads back.</summary>
    [Authored] private TextGraphic _ticketWarning = null!;
    [Authored] private TextGraphic _zoneMoveDesc = null!;

    private readonly List<int> _zoneID = [];

    /// <summary>A town without a quest is open to everybody.</summary>
    public static bool IsArrowTown(Zone zone) => zone.ClearQuestID == 0 || RecordHost.Player.quest_clear.Exists(block => block.quest_id.Contains(zone.ClearQuestID));

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _btnExit.OnClick.Set(OnTapExit);
        ListTowns();
        ShowPrice();
    }

    public void _OnTabReturnTown(int index_)
    {
        // An index without a town and a dead character are ignored; a missing character does not
        // stop the tap here.
        if (index_ < 0 || index_ >= _zoneID.Count || OwnPlayer.Current is { Battle.IsDeathState: true }) return;
        var town = _zoneID[index_];
        // With a ticket zone no points are used, so having 0 left does not matter and the tap goes
        // on to CheckLeaving.
        if (ZoneTravel.TicketZone is null && UIUsePortalMsgPopup.PointsLeft <= 0)
        {
            OnClose(false);
            Global.UIManager.OpenUI<UINotEnoughPortalMsgPopup>(false).Live()?.Init(town, byPortal =>
            {
                // True means that the other popup has dealt with the trip, so only false starts
                // the walk.
                if (!byPortal) SetAutoMove(town);
            });
        }
        else if (ZoneTravel.CheckLeaving()) RequestActionAsync(town).LeaveRunning();
        else OnClose(false);
    }

    public void OnTapExit() => OnClose(false);

    protected override void OnNewDay() => ShowPrice();

    /// <summary>Goes on foot.</summary>
    public static void SetAutoMove(int zoneID) => Global.AutoMoveManager.SetAutoMove(
        AutoMoveManager.TargetType.Portal, zoneID, -1, ZoneTravel.ArrivalIn(eWorldType.Town, zoneID), ZoneTravel.KeepDistance);

    /// <summary>
    /// Only appends to _zoneID, so a second call would list each town twice.
    /// </summary>
    private void ListTowns()
    {
        foreach (var id in World.Array_.SelectMany(static world => world.TownZoneID))
            if (Zone.Map_.TryGetValue(id, out var zone) && IsArrowTown(zone) && id != Global.GameManager.IngameSetting.IngameID) _zoneID.Add(id);
        // Towns beyond the last button are reported and cannot be chosen, but the rest still work.
        if (_zoneID.Count > _btnTowns.Length) Log.Error("Town Button Error");
        foreach (var (index, button) in _btnTowns.Index())
        {
            // Runs over all buttons, so that the surplus ones are withdrawn: with 2 towns and 5
            // buttons, 0 and 1 are offered and 2 to 4 are not. Each pass has its own index, so
            // each tap keeps its own town.
            button.Offer(index < _zoneID.Count, () => _OnTabReturnTown(index));
            if (index < _zoneID.Count) _txtTowns[index].SetText(Zone.Map_[_zoneID[index]].Title);
        }
    }

    private void ShowPrice()
    {
        var (points, allowance) = (UIUsePortalMsgPopup.PointsLeft, UIUsePortalMsgPopup.Allowance);
        linkTxtZoneMoveValue.SetText(PointsText, points, allowance);
        var left = ZoneTravel.TicketZone;
        // The warning takes the place of the points and their description; the two are never shown
        // together.
        _ticketWarning.Show(left is not null);
        linkTxtZoneMoveValue.Show(left is null);
        _zoneMoveDesc.Show(left is null);
        _zoneMoveDesc.SetText(points > 0 ? TakesYou : UIUsePortalMsgPopup.ComeBack, allowance);
        if (left is not null) _ticketWarning.SetText(TicketWarningText, TextExtension.GetText(left.Title));
    }

    private async Task RequestActionAsync(int zoneID)
    {
        if (!Main.Instance.CheckChannel()) return;
        // The indicator lasts until the method ends, through the request and the trip, and also
        // goes away when the request is refused.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // The server is asked only without a ticket zone. If it refuses, the popup stays open for
        // another try.
        if (ZoneTravel.TicketZone is null && !await Requests.Ask(server => server.UseTransportationPoint(zoneID))) return;
        // Closed before the trip is awaited, so that no other town can be tapped meanwhile.
        Global.UIManager.CloseUI(this, false);
        if (OwnPlayer.Current is { } player) await player.ReturnTownAction(zoneID);
    }
}
