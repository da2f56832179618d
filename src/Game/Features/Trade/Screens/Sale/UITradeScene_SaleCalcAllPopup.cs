using Engine.UI;

namespace Game;

/// <summary>Shows what all sales bring together, and collects it.</summary>
public sealed partial class UITradeScene_SaleCalcAllPopup : TradeWindow
{
    [Authored] private ListView _itemList_LoopList = null!;
    [Authored] private TradePrice _totalReward = null!;
    [Authored] private Button _reward_Btn = null!;

    /// <summary>What went on sale last stands first.</summary>
    private List<TradeGoods> _sold = [];

    internal void Show(List<TradeGoods> sold)
    {
        _sold = [.. sold.OrderByDescending(static goods => goods.SaleDate)];
        Owner.SetActive(true);
        _itemList_LoopList.Show<TradeSoldRow>(_sold.Count, (row, index) => row.Fill(_sold[index]), fromTop: true);
        _totalReward.Show(_sold.Sum(static goods => (long)goods.Cost - ItemTradeManager.GetCommision(goods.Cost)));
        _reward_Btn.OnClick.Set(() => AllReward().LeaveRunning());
    }

    /// <summary>One after the other; what is refused stays, and the others still come.</summary>
    private async Task AllReward()
    {
        foreach (var goods in _sold.OrderBy(static goods => goods.Type)) await ItemTradeManager.RewardSoldOut(goods.Uid, goods.Type, null);
        if (this) Hide(true);
    }
}
