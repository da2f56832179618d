/*
 * Fills one line of the trade history with goods, kind, moment and price. Its button hands the
 * entry's TradeUid to the callback and leaves the removal to it.
 */
using DB.trade;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Something that was bought or sold.</summary>
public sealed partial class TradeLogRow : UIComponent
{
    private const int Bought = 64000001, Sold = 64000002, Moment = 64700005;

    [Authored] private TradeThing _thing = null!;
    [Authored] private TextGraphic _type = null!;
    [Authored] private TextGraphic _date = null!;
    [Authored] private TradePrice _price = null!;
    [Authored] private Button _remove = null!;

    internal void Fill(ItemTradeLog entry, Action<TradeUid> remove)
    {
        _thing.Show(entry.Goods);
        // The type of the record tells the kind: the three sell records count as sold, and
        // whatever else comes counts as bought.
        var isSold = entry.LogInfo is t_trade_log_sell_equip_item or t_trade_log_sell_consume_item or t_trade_log_sell_guardian;
        _type.Text = TextExtension.GetText(isSold ? Sold : Bought);
        _type.Color = isSold ? Palette.Good : Palette.Soft;
        var date = entry.TradeDate;
        // Hour and minute are padded, so five past nine gives 09 and 05.
        _date.Text = TextExtension.GetText(Moment, date.Year, date.Month, date.Day, date.Hour.ToString("00"), date.Minute.ToString("00"));
        _price.Show(entry.Goods.Cost);
        _remove.OnClick.Set(() => remove(entry.TradeUid));
    }
}
