/*
 * Offers a fallen player a paid revival or the way home. SetReviveWidgetInfo must come first with
 * the owner and the price; OnCashRevive then checks the purse and sends the request through the
 * owner's Battle. _sendRevive keeps a second request from going out.
 */
using Engine.UI;

namespace Game;

/// <summary>Whoever falls on Velmarch pays and goes on, or goes home.</summary>
public sealed partial class UIVelmarchReviveWidget : UIHUD, IRevivePart
{
    private const int NotEnough = 6000100;

    [Authored] private UICostButton _btnCashRevive = null!;
    [Authored] private Button _btnTown = null!;
    [Authored] private UICharGrowthPopup? charGrowthPopup;

    private Commander? _ownerCharacter;
    private int _needCash;
    private bool _sendRevive;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        if (charGrowthPopup) charGrowthPopup.InitOpen();
    }

    /// <summary>Begins anew with each death.</summary>
    public void SetReviveWidgetInfo(Commander owner, int needCash)
    {
        (_ownerCharacter, _needCash, _sendRevive) = (owner, needCash, false);
        _btnCashRevive.ShowPrice(eCostType.BonusCash, needCash);
        if (charGrowthPopup) charGrowthPopup.Open();
    }

    public void OnCashRevive()
    {
        // Stays shut while a request is out and after it was granted, until the next death sets it
        // up anew.
        if (_sendRevive) return;
        if (DB.RecordHost.Player.CheckPlayerGoods(eCostType.BonusCash, _needCash)) Revive().LeaveRunning();
        else Global.UIManager.OpenMsgPopup(NotEnough);
    }

    public void OnTown() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnCashRevive.onClickCallBack = _ => OnCashRevive();
        _btnTown.OnClick.Set(OnTown);
    }

    /// <summary>Who is refused may ask again.</summary>
    private async Task Revive()
    {
        // If the character is gone, nothing is sent and the button is not blocked.
        if (_ownerCharacter.Live() is not { } owner) return;
        // Set before the wait, or a quick second press would send again.
        _sendRevive = true;
        if (!await owner.Battle.SendRevive(true)) _sendRevive = false;
    }
}
