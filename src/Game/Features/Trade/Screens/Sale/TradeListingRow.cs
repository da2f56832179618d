/*
 * Fills one row of the character's offers with the goods, the price, a coloured status, the time
 * left and the button that fits. Fill derives all of this from the listing's status and its
 * waiting flag. The three buttons share one callback that receives just the listing, so whoever
 * handles it must look at the status again to know what was pressed.
 */
using DB.trade;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Something that the character offers.</summary>
public sealed partial class TradeListingRow : UIComponent
{
    private const int Waiting = 64600007, OnSale = 64600008, SoldOut = 64600009, Expired = 64600010;

    private static readonly TimeTexts s_left = new(Days: 64700006, Hours: 64700007, Minutes: 64700008);

    [Authored] private TradeThing _thing = null!;
    [Authored] private TradePrice _cost = null!;
    [Authored] private TextGraphic _status = null!;
    [Authored] private TextGraphic _expireDate = null!;
    [Authored] private Button _cancel = null!;
    [Authored] private Button _calculate = null!;
    [Authored] private Button _expireReturn = null!;

    internal void Fill(ItemTradeInfo listing, Action<ItemTradeInfo> act)
    {
        _thing.Show(listing.Goods);
        _cost.Show(listing.Goods.Cost);
        var (status, isWaiting) = (listing.Status, listing.IsRegistWaiting);
        (var text, _status.Color) = status switch
        {
            eTradeStatus.SoldOut => (SoldOut, Palette.Good),
            eTradeStatus.SaleExpire => (Expired, Palette.Danger),
            _ => isWaiting ? (Waiting, Palette.Quiet) : (OnSale, Palette.Soft),
        };
        _status.Text = TextExtension.GetText(text);
        // A listing with status Sale that still waits gets no button: it is neither on sale here,
        // nor sold out, nor expired.
        var isOnSale = status == eTradeStatus.Sale && !isWaiting;
        _expireDate.Show(isOnSale);
        // With 30 seconds left, or with an end already past and so a negative span, Left writes
        // one minute.
        _expireDate.Text = Left(listing.ExpireDate - NetworkDevice.Now);
        _cancel.Offer(isOnSale, () => act(listing));
        _calculate.Offer(status == eTradeStatus.SoldOut, () => act(listing));
        _expireReturn.Offer(status == eTradeStatus.SaleExpire, () => act(listing));
    }

    /// <summary>The last minute counts as a whole one.</summary>
    private static string Left(TimeSpan time) => s_left.Write(time < TimeSpan.FromMinutes(1) ? TimeSpan.FromMinutes(1) : time);
}
