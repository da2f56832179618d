namespace Game;

/// <summary>Something that was sold: its price, what the market keeps of it, and what is left.</summary>
public sealed partial class TradeSoldRow : Engine.UI.UIComponent
{
    [Authored] private TradeThing _thing = null!;
    [Authored] private TradePrice _price = null!;
    [Authored] private TradePrice _fee = null!;
    [Authored] private TradePrice _reward = null!;

    internal void Fill(TradeGoods goods)
    {
        var fee = ItemTradeManager.GetCommision(goods.Cost);
        _thing.Show(goods);
        _price.Show(goods.Cost);
        _fee.Show(fee);
        _reward.Show(goods.Cost - fee);
    }
}
