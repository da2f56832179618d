/*
 * Follows one exchange, in one direction at a time, and draws how far it has come. A page names it
 * by uid, FollowExchange looks its record up in each frame, and Follow draws it only when its
 * status or the seconds left to wait have changed. The button of the panel sends the request that
 * fits the status; a failure there starts the wait that is counted down here. Once the record is
 * gone, the panel closes.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.TokenExchange;
using UIExtension;

namespace Game;

// The exchange that the wallet works on, or that waits for the player.
public sealed partial class UIExchangeScene
{
    private const int Check = 102140, OnItsWay = 102170, GoodsAreReady = 102180, TokensAreReady = 102200, AskAgain = 11210200;

    /// <summary>What an exchange has come to.</summary>
    private const byte AtWork = 1, Done = 2, Confirmed = 3, LeftOpen = 9;

    [Authored] private SceneObject _transactionCheckObj = null!;
    [Authored] private SceneObject _transactionStandbyObj = null!;
    [Authored] private SceneObject _transactionCompleteObj = null!;
    [Authored] private ExchangeThing _transactionReward = null!;
    [Authored] private TextGraphic _transactionCompleteMessage = null!;
    [Authored] private Button _transactionCompleteCheckBtn = null!;
    [Authored] private TextGraphic _transactionCompleteCheckBtnText = null!;

    /// <summary>
    /// At most one of the two is set; 0 means that none is followed in that direction.
    /// </summary>
    private MWalletExchangeToTokenUid _followedToToken;
    private MWalletExchangeToCostUid _followedToCost;

    /// <summary>What is drawn, so that it is only drawn anew when something changes.</summary>
    private (byte Status, int Wait)? _drawn;

    /// <summary>
    /// Clearing _drawn makes the next frame draw, even if status and wait are the same as before.
    /// </summary>
    public void ShowTransactionCompleteCheck(MWalletExchangeToTokenUid uid) => (_followedToToken, _followedToCost, _drawn) = (uid, default, null);

    public void ShowTransactionCompleteCheck(MWalletExchangeToCostUid uid) => (_followedToToken, _followedToCost, _drawn) = (default, uid, null);

    public void HideTransactionCompleteCheck()
    {
        (_followedToToken, _followedToCost, _drawn) = (default, default, null);
        _transactionCheckObj.SetActive(false);
    }

    private void FollowExchange()
    {
        if (_followedToToken != 0) Follow(Find(_followedToToken));
        else if (_followedToCost != 0) Follow(Find(_followedToCost));
    }

    private void Follow(t_mwallet_exchange_to_token? exchange)
    {
        if (exchange is null) HideTransactionCompleteCheck();
        else if (HasChanged(exchange.status, ExchangeStep.TakeTokens)) Draw(exchange);
    }

    private void Follow(t_mwallet_exchange_to_cost? exchange)
    {
        // The step has to be the one that the button asks for in Draw, or the countdown would
        // belong to another request.
        if (exchange is null) HideTransactionCompleteCheck();
        else if (HasChanged(exchange.status, exchange.status == Confirmed ? ExchangeStep.TakeGoods : ExchangeStep.ConfirmSpent)) Draw(exchange);
    }

    private bool HasChanged(byte status, ExchangeStep step)
    {
        // While the wallet works the button is disabled, so no wait is counted. Otherwise the pair
        // goes from (2, 30) to (2, 29), and the panel is drawn about once a second.
        var now = (status, status == AtWork ? 0 : Waits.Left(step));
        if (now == _drawn) return false;
        // Kept before drawing, as Draw reads status and wait from here.
        _drawn = now;
        return true;
    }

    private void Draw(t_mwallet_exchange_to_token exchange)
    {
        // An in_type without a row in the table is shown as TELMI.
        var token = ExchangeToToken.Map_.GetValueOrDefault(exchange.in_type)?.TokenType ?? eTokenUIType.TELMI;
        Draw(ExchangeOffice.GoodsOf(token), exchange.out_token, TokensAreReady, () =>
        {
            // One that was left open goes through a popup first, which is given the request to
            // run.
            if (exchange.status == LeftOpen) Global.UIManager.OpenMsgPopup(AskAgain, null, () => RequestCostToTokenCompleteCheck(exchange.uid));
            else RequestCostToTokenCompleteCheck(exchange.uid);
        });
    }

    private void Draw(t_mwallet_exchange_to_cost exchange)
    {
        Draw(ExchangeOffice.GoodsOf(exchange.out_type, exchange.out_id), exchange.out_value, exchange.status == Confirmed ? GoodsAreReady : OnItsWay, () =>
        {
            if (exchange.status == Confirmed) RequestTokenToCostComplete(exchange.uid);
            else RequestTokenToCostCompleteCheck(exchange.uid);
        });
    }

    private void Draw(Goods goods, int count, int message, Action ask)
    {
        var (status, wait) = _drawn!.Value;
        var isReady = status is Done or Confirmed or LeftOpen;
        _transactionCheckObj.SetActive(true);
        _transactionReward.Show(goods, count);
        _transactionStandbyObj.SetActive(status == AtWork);
        _transactionCompleteObj.SetActive(isReady);
        _transactionCompleteMessage.Text = TextExtension.GetMessageText(message);
        // Can be pressed only when something is ready and its wait is over; with 12 seconds left
        // it is disabled and reads "( 12 )".
        _transactionCompleteCheckBtn.Interactable = isReady && wait == 0;
        _transactionCompleteCheckBtnText.Text = wait > 0 ? $"( {wait} )" : TextExtension.GetText(Check);
        _transactionCompleteCheckBtn.OnClick.Set(ask);
    }

    private static t_mwallet_exchange_to_token? Find(MWalletExchangeToTokenUid uid)
    {
        foreach (var exchange in RecordHost.Player.mwallet_exchange_to_token)
            if (exchange.uid == uid) return exchange;
        return null;
    }

    private static t_mwallet_exchange_to_cost? Find(MWalletExchangeToCostUid uid)
    {
        foreach (var exchange in RecordHost.Player.mwallet_exchange_to_cost)
            if (exchange.uid == uid) return exchange;
        return null;
    }
}
