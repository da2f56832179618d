/*
 * Fills one row of the offers: the button carries the price of the whole offer and passes the
 * offer back when pressed.
 */
using Engine.UI;

namespace Game;

/// <summary>What somebody sells.</summary>
public sealed partial class TradeOfferRow : UIComponent
{
    [Authored] private TradeThing _thing = null!;
    [Authored] private TextGraphic _class = null!;

    /// <summary>For one piece; only stacks have it.</summary>
    [Authored] private TradePrice _one = null!;
    [Authored] private SceneObject _ofOne = null!;
    [Authored] private UICostButton _buy = null!;

    internal void Fill(TradeGoods offer, Action<TradeGoods> buy)
    {
        _thing.Show(offer);
        _class.Text = TradeTexts.ClassOf(offer.Item?.tbl_item);
        _ofOne.Show(offer.Type == DB.trade.eTradeType.Consume);
        // A cost of 250 for 100 pieces gives 2.5; the cast keeps the fraction, and a count of 0 is
        // divided by 1.
        _one.ShowForOne((float)offer.Cost / Math.Max(1, offer.Count));
        _buy.ShowPrice(ItemTradeManager.GetCostType(), offer.Cost);
        _buy.onClickCallBack = _ => buy(offer);
    }
}
