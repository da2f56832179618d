/*
 * Lists the exchanges that turn tokens into goods and picks the pending one for the scene to
 * follow. Init has to come before Show, since each line is measured against the scene's balance.
 */
using DB;
using Engine.UI;
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>What one gets for tokens.</summary>
public sealed partial class UIExchangeScene_TokenToCost : UIComponent
{
    private const int MostAtOnce = 931500005;

    [Authored] private Transform _offers = null!;

    private UIExchangeScene _parentScene = null!;

    public void Init(UIExchangeScene scene) => _parentScene = scene;

    public void Show()
    {
        Owner.SetActive(true);
        using (var rows = new PooledRows<ExchangeOfferRow>(_offers))
            foreach (var row in ExchangeToCost.Array_) SetContents(rows.Next(), row);
        // 1, 2 and 3 are the scene's AtWork, Done and Confirmed; the first such record in the list
        // is followed.
        if (RecordHost.Player.mwallet_exchange_to_cost.Find(static exchange => exchange.status is 1 or 2 or 3) is { } pending) _parentScene.ShowTransactionCompleteCheck(pending.uid);
        else _parentScene.HideTransactionCompleteCheck();
    }

    public void Close() => Owner.SetActive(false);

    private void SetContents(ExchangeOfferRow offer, ExchangeToCost row)
    {
        // Covers counts whole payments: 25 tokens at 10 each give 2, while 9.5 tokens give 0 and
        // the offer cannot be chosen.
        var isEnough = _parentScene.BalanceOf(row.TokenType).Covers(row.InputTokenQuantity) > 0;
        offer.Show(
            (ExchangeOffice.GoodsOf(row.TokenType), row.InputTokenQuantity), (ExchangeOffice.GoodsOf(row.OutputType, row.OutputID), row.OutputValue),
            TextExtension.GetText(MostAtOnce, row.OneTimeMaxQuantity), isEnough, _parentScene.IsConnected && isEnough ? () => _parentScene.ShowTokenToCostPopup(row) : null);
    }
}
