using Engine.UI;
using TBL.TokenExchange;

namespace Game;

/// <summary>A window that would serve both directions. Nothing opens it: each has one of its own.</summary>
[Waiting("Each direction has a window of its own.")]
public sealed partial class UIExchangeScene_ExchangePopup : UIComponent
{
    public void ShowCostToToken(ExchangeToToken row, Action callback) => Owner.SetActive(true);

    public void ShowTokenToCost(ExchangeToCost row, Action callback) => Owner.SetActive(true);

    public void Close() => Owner.SetActive(false);
}
