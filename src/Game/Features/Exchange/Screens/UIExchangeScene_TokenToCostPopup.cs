/*
 * Opens the count window for tokens that become goods, limited by the balance and by the most for
 * one exchange.
 */
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>How many tokens one spends.</summary>
public sealed partial class UIExchangeScene_TokenToCostPopup : ExchangeCountWindow
{
    private const int Rate = 102060;

    /// <summary>
    /// 25 tokens at 10 each allow 2, unless OneTimeMaxQuantity is lower. The limit keeps to the
    /// balance given at opening.
    /// </summary>
    internal void Show(ExchangeToCost row, TokenAmount balance, Action<int> exchange) => Show(
        TextExtension.GetText(Rate, row.OutputValue),
        (ExchangeOffice.GoodsOf(row.TokenType), row.InputTokenQuantity), (ExchangeOffice.GoodsOf(row.OutputType, row.OutputID), row.OutputValue),
        Math.Min(balance.Covers(row.InputTokenQuantity), row.OneTimeMaxQuantity), exchange);
}
