/*
 * Shows price, fee and remainder of one sold offer and collects it on a press. Show binds the
 * button to these goods and their remainder; RewardSoldOut then either refuses, when the currency
 * would exceed its maximum, or sends the request whose answer hides the window.
 */
using DB;
using Engine.UI;
using TBL.CostTable;

namespace Game;

/// <summary>Shows what a sale brings, and collects it.</summary>
public sealed partial class UITradeScene_SaleCalcPopup : TradeWindow
{
    private const int TooRich = 131016;

    [Authored] private TradeThing _thing = null!;
    [Authored] private TradePrice _price = null!;
    [Authored] private TradePrice _fee = null!;
    [Authored] private TradePrice _reward = null!;
    [Authored] private Button _reward_Btn = null!;

    internal void Show(TradeGoods goods)
    {
        if (!goods.IsKnown) return;
        Owner.SetActive(true);
        _thing.Show(goods);
        var fee = ItemTradeManager.GetCommision(goods.Cost);
        _price.Show(goods.Cost);
        _fee.Show(fee);
        _reward.Show(goods.Cost - fee);
        _reward_Btn.OnClick.Set(() => RewardSoldOut(goods, goods.Cost - fee));
    }

    private void RewardSoldOut(TradeGoods goods, int reward)
    {
        var currency = ItemTradeManager.GetCostType();
        // The sum is made in long, since 2,000,000,000 + 500,000,000 would wrap to a negative int
        // and pass the test. Reaching MaxCount exactly is allowed, and a currency without a row
        // has no limit here.
        if (Cost.Map_.TryGetValue(currency, out var row) && (long)RecordHost.Player.GetCostType(currency) + reward > row.MaxCount)
        {
            Global.UIManager.OpenMsgPopup(TooRich);
            Hide(false);
        }
        else ItemTradeManager.RewardSoldOut(goods.Uid, goods.Type, OnRewarded).LeaveRunning();
    }

    private void OnRewarded(bool isSuccess)
    {
        if (this) Hide(isSuccess);
    }
}
