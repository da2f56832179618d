/*
 * Lists the exchanges that turn goods into tokens, one line for each row of the table, and picks
 * the pending one for the scene to follow. Init has to come before Show, which reads the scene's
 * connection and hands it the pending uid.
 */
using DB;
using Engine.UI;
using TBL.TokenExchange;
using UIExtension;

namespace Game;

/// <summary>What the office gives tokens for.</summary>
public sealed partial class UIExchangeScene_CostToToken : UIComponent
{
    private const int LeftToday = 931500003, AnyNumber = 931500004;

    [Authored] private Transform _offers = null!;

    private UIExchangeScene _parentScene = null!;

    public void Init(UIExchangeScene scene) => _parentScene = scene;

    public void Show()
    {
        Owner.SetActive(true);
        using (var rows = new PooledRows<ExchangeOfferRow>(_offers))
            foreach (var row in ExchangeToToken.Array_) SetContents(rows.Next(), row);
        // One that the wallet has left open is looked at after all others.
        var exchanges = RecordHost.Player.mwallet_exchange_to_token;
        // 1 and 2 are the scene's AtWork and Done, 9 is its LeftOpen: of two records with 9 and 2,
        // the one with 2 is followed.
        if ((exchanges.Find(static exchange => exchange.status is 1 or 2) ?? exchanges.Find(static exchange => exchange.status == 9)) is { } pending) _parentScene.ShowTransactionCompleteCheck(pending.uid);
        else _parentScene.HideTransactionCompleteCheck();
    }

    /// <summary>
    /// The followed exchange is left alone; the page that opens instead picks its own.
    /// </summary>
    public void Close() => Owner.SetActive(false);

    private void SetContents(ExchangeOfferRow offer, ExchangeToToken row)
    {
        var (held, left) = (ExchangeOffice.Held(row), ExchangeOffice.LeftToday(row));
        // With 499 of 500 held, the line reads "499 / 500" in the danger colour. A missing wallet
        // or a used-up day only disables the button.
        var isEnough = held >= row.InputValue;
        offer.Show(
            (ExchangeOffice.GoodsOf(row.InputType, row.InputItemID), row.InputValue), (ExchangeOffice.GoodsOf(row.TokenType), row.OutputTokenQuantity),
            row.DailyOutputLimit < 1 ? TextExtension.GetText(AnyNumber) : TextExtension.GetText(LeftToday, Math.Max(0, left), row.DailyOutputLimit),
            isEnough, _parentScene.IsConnected && isEnough && left > 0 ? () => _parentScene.ShowCostToTokenPopup(row) : null, held);
    }
}
