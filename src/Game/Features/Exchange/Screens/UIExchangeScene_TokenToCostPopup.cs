using TBL.TokenExchange;

namespace Game;

/// <summary>How many tokens one spends.</summary>
public sealed partial class UIExchangeScene_TokenToCostPopup : ExchangeCountWindow
{
    internal void Show(ExchangeToCost row, TokenAmount balance, Action<int> exchange) => Show(
        (ExchangeOffice.GoodsOf(row.TokenType), row.InputTokenQuantity), (ExchangeOffice.GoodsOf(row.OutputType, row.OutputID), row.OutputValue),
        Math.Min(balance.Covers(row.InputTokenQuantity), row.OneTimeMaxQuantity), exchange);
}
