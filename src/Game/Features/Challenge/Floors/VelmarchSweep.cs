using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Offers to have the lower floors cleared by friends, for a price or for nothing.</summary>
public sealed partial class VelmarchSweep : UIComponent
{
    private const int Floors = 43000230, Chosen = 43000240, After = 43000370;

    [Authored] private TextGraphic _floorsText = null!;
    [Authored] private TextGraphic _chosenText = null!;
    [Authored] private TextGraphic _afterText = null!;
    [Authored] private UICostButton _sweepBtn = null!;
    [Authored] private Button _freeSweepBtn = null!;
    [Authored] private Button _enterBtn = null!;
    [Authored] private Button _exitBtn = null!;
    private int _floor;

    /// <param name="floor">The floor that the player wants to enter; 0 when he only looks.</param>
    public void Open(UIVelmarchLobbyScene lobby, int floor)
    {
        if (FloorRules.Patron is not { } patron) return;
        _floor = floor;
        var last = Math.Min(patron.PveVelmarch_EndFloor, FloorRules.Highest);
        var next = floor == 0 ? 0 : Math.Max(Math.Min(patron.PveVelmarch_EndFloor + 1, FloorRules.Highest + 1), floor);
        // What has paid today lets nobody in again.
        while (next > 0 && next <= FloorRules.Last && FloorRules.MarkOf(next) != eVelmarchReward.None) next++;
        // Beyond the last floor there is nothing to enter.
        if (next > FloorRules.Last) next = 0;
        Owner.SetActive(true);
        _floorsText.SetText(Floors, patron.PveVelmarch_StartFloor, last);
        _chosenText.Show(floor > 0);
        _chosenText.SetText(Chosen, floor);
        _afterText.Show(floor > 0 && last >= floor && next > 0);
        _afterText.SetText(After, next);
        var (type, price) = (patron.PveVelmarch_CostType, patron.PveVelmarch_CleanCost);
        _sweepBtn.Show(type != eCostType.None);
        _sweepBtn.ShowPrice(type, price);
        _sweepBtn.onClickCallBack = _ =>
        {
            if (ShopUtility.CanPay(type, price)) lobby.RequestSweepVelmarch(next).LeaveRunning();
        };
        _freeSweepBtn.Show(type == eCostType.None);
        _freeSweepBtn.OnClick.Set(() => lobby.RequestSweepVelmarch(next).LeaveRunning());
        _enterBtn.Show(floor > 0);
        _enterBtn.OnClick.Set(() => lobby.RequestJoinVelmarch(floor).LeaveRunning());
        _exitBtn.OnClick.Set(Close);
    }

    /// <summary>Who comes back from the shop may be able to pay now, and his friends go further for a better patron.</summary>
    public void Renew(UIVelmarchLobbyScene lobby)
    {
        if (Owner.ActiveSelf) Open(lobby, _floor);
    }

    public void Close() => Owner.SetActive(false);
}
