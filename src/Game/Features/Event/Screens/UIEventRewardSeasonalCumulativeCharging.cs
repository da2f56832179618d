/*
 * Compares an accumulated amount with the threshold of each step and lets the player claim the
 * reached ones in order. Manager supplies the amount and the number of steps already taken, while
 * the group's table row supplies the thresholds and says whether buying or spending counts. That
 * same type decides the titles and where the move button leads.
 */
using System.Globalization;
using Engine.UI;
using TBL.EventReward;
using TBL.Shop;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>An event that gives something back for what one buys, or spends.</summary>
public sealed partial class UIEventRewardSeasonalCumulativeCharging : UIEventRewardStepPage
{
    private const int Bought = 66001030, Spent = 66001031;

    [Authored] private Button _moveBtn = null!;
    [Authored] private TextGraphic _myInfoTitleText = null!;
    [Authored] private TextGraphic _myInfoText = null!;

    private SeasonalCumulativeCharging? _seasonalCumulativeCharging;
    private CumulativeChargingRewardInfo[] _steps = [];

    protected override int StepCount => _steps.Length;

    /// <summary>
    /// Counts the steps taken, and so is also the index of the next one to take.
    /// </summary>
    private int Taken => Manager.GetCumulativeChargingContinueIndex(Group);

    private double Value => Manager.GetCumulativeChargingAccumulateValue(Group);

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _seasonalCumulativeCharging = SeasonalCumulativeCharging.Map_.GetValueOrDefault(Group);
        _steps = _seasonalCumulativeCharging?.Steps ?? [];
        if (_steps.Length == 0) return;
        _SetRewardItemScrollView(resetPos_);
        // Steps were found, so the row they came from can't be null here.
        _myInfoTitleText.SetText(_seasonalCumulativeCharging!.ChargingAccumulationType == eChargingAccumulationType.ChargingCash ? Bought : Spent);
        _myInfoText.Text = Value.ToString(CultureInfo.InvariantCulture);
        _moveBtn.OnClick.Set(_OnClickMoveBtn);
    }

    /// <summary>
    /// With thresholds 100, 300 and 500, an amount of 350 and nothing taken, step 0 is Receivable,
    /// step 1 is NeedPrevRewardReceive and step 2 is None.
    /// </summary>
    protected override RewardItemStateType _GetRewardItemStateType(int index_)
    {
        var taken = Taken;
        // Comes before the amount is looked at, so a step once taken stays Received whatever the
        // amount is.
        if (index_ < taken) return RewardItemStateType.Received;
        if (Value < _steps[index_].ChargingAccumulationValue) return RewardItemStateType.None;
        return index_ == taken ? RewardItemStateType.Receivable : RewardItemStateType.NeedPrevRewardReceive;
    }

    protected override void _SetRow(UIEventRewardItemSlot row_, int index_)
    {
        var (step, state) = (_steps[index_], _GetRewardItemStateType(index_));
        row_.SetDescTextes(TextExtension.GetText(step.Description, step.ChargingAccumulationValue), "");
        row_.SetMultipleRewardData(step.RewardID, state);
        _SetRewardBtn(row_, state, _ReceiveSeasonalCumulativeCharging);
    }

    private void _ReceiveSeasonalCumulativeCharging(int rewardID_)
    {
        // The step to claim follows from Taken, not from the reward passed in; when all are taken
        // there is none and no request goes out.
        if (_steps.ElementAtOrDefault(Taken) is not { } next) return;
        _RequestReceiveReward(rewardID_, (server, id) => server.EventChargingCashReward(id, next.SeasonalCumulativeChargingInfoID),
            static reply => reply.out_reward_info, "").LeaveRunning();
    }

    /// <summary>Leads to where pearls are sold, or to baskets that cost some; without such baskets, just into the shop.</summary>
    private void _OnClickMoveBtn()
    {
        if (Global.UIManager.GetOrOpenUIScene<UIShopScene>() is not { } shop) return;
        // If several menus fit, the last one in the table is opened.
        if (_seasonalCumulativeCharging!.ChargingAccumulationType == eChargingAccumulationType.ChargingCash) shop.SelectGoods(eCostType.Cash);
        else if (Array.FindLast(CashShopCategoryInfo.Array_, SellsGuardians) is { } menu) shop.SelectShopMenu(eCashShopCategoryType.GachaShop, menu.ShopSubGroupID);
    }

    /// <summary>
    /// Only the first GachaShop row of the menu's subgroup is examined; later rows of the same
    /// subgroup don't count.
    /// </summary>
    private static bool SellsGuardians(CashShopCategoryInfo menu) =>
        menu.ShopCategory == eCashShopCategoryType.GachaShop
        && Array.Find(GachaShop.Array_, row => row.ShopSubGroupID == menu.ShopSubGroupID) is { UseCostType: eCostType.Cash, GachaShopSubType: eGachaShopSubType.Guardian };
}
