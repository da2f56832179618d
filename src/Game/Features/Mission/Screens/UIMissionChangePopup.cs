/*
 * Asks the player to confirm the exchange of a mission for a price. SetData stores the offer and
 * opens the popup; the button checks that the price can be paid and then sends the request that
 * fits the tab. Success runs the callback and closes the popup, failure leaves it open.
 */
using Engine.UI;

namespace Game;

/// <summary>Offers another mission for a price.</summary>
public sealed partial class UIMissionChangePopup : Component
{
    [Authored] private Button _backGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private UICostButton _changeBtn = null!;

    private Action? _changeCallBack;
    private UIMissionPage.MissionTabType _tabType = UIMissionPage.MissionTabType.None;
    /// <summary>
    /// SetData narrows the id from int, so it has to fit into a short.
    /// </summary>
    private short _missionID;
    private eCostType _costType;
    private int _costValue;

    /// <param name="changeCallBack_">Runs when there is another mission.</param>
    public void SetData(UIMissionPage.MissionTabType tabType_, int missionID_, eCostType costType_, int costValue_, Action changeCallBack_)
    {
        (_tabType, _missionID, _costType, _costValue, _changeCallBack) = (tabType_, (short)missionID_, costType_, costValue_, changeCallBack_);
        Owner.SetActive(true);
        SetCostValue();
    }

    /// <summary>Shows whether the player can pay.</summary>
    public void SetCostValue() => _changeBtn.ShowPrice(_costType, _costValue);

    protected override void OnCreated()
    {
        foreach (var button in (Button[])[_backGround, _closeButton]) button.OnClick.Set(() => Owner.SetActive(false));
        _changeBtn.onClickCallBack = _ => _OnClickChangeBtn();
    }

    private void _OnClickChangeBtn()
    {
        // No request is sent when the price cannot be paid.
        if (ShopUtility.CanPay(_costType, _costValue)) Change().LeaveRunning();
    }

    private async Task Change()
    {
        // The tab is the one stored when the popup was opened, not the one that the page shows by
        // now.
        var isRepeated = _tabType == UIMissionPage.MissionTabType.Repeat;
        // Only a repeated mission has a manager to bring up to date on success; a daily one needs
        // just the request.
        var isChanged = isRepeated
            ? await Requests.Ask(server => server.ChangeRepeatMission(_missionID), static _ => Global.RepeatMissionManager.RefreshRepeatMissionInfo())
            : await Requests.Ask(server => server.ChangeDailyMission(_missionID));
        // The popup may have been destroyed while the answer was awaited.
        if (!isChanged || !this) return;
        _changeCallBack?.Invoke();
        Owner.SetActive(false);
    }
}
