/*
 * Opens the count window for goods that become tokens, limited by what the player holds and by
 * what is left today.
 */
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>How much one gives for tokens.</summary>
public sealed partial class UIExchangeScene_CostToTokenPopup : ExchangeCountWindow
{
    private const int Rate = 102050;

    internal void Show(ExchangeToToken row, Action<int> exchange)
    {
        // Holding 1,250 at 500 each allows 2, or 1 if only 1 is left today. A price of 0 is
        // divided by as 1.
        var held = ExchangeOffice.Held(row);
        Show(
            TextExtension.GetText(Rate, row.InputValue),
            (ExchangeOffice.GoodsOf(row.InputType, row.InputItemID), row.InputValue), (ExchangeOffice.GoodsOf(row.TokenType), row.OutputTokenQuantity),
            Math.Min(held / Math.Max(1, row.InputValue), ExchangeOffice.LeftToday(row)), exchange, held);
    }
}
