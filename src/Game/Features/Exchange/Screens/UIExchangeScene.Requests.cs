/*
 * Sends the requests of the office and reads the wallet. Each public method but RequestUpdate goes
 * through Ask, which sends nothing while the office is shut, starts or ends the wait of its step,
 * and calls LookIntoWallet after a success. That one sets connection, address and balances
 * together and then draws the page.
 */
using MultiGame;
using Shared;
using TBL.TokenExchange;
using ZozivuVIR;

namespace Game;

// What the office is asked. The wallet is looked at again after each success, and the page drawn anew.
public sealed partial class UIExchangeScene
{
    private static ExchangeWaits Waits => InPlay.Of<ExchangeWaits>();

    public void RequestUpdate() => LookIntoWallet().LeaveRunning();

    public void RequestConnect(string uid, string password) => Ask(server => server.MWalletKlipConnection(uid, password)).LeaveRunning();

    public void RequestCostToToken(eMWalletTokenExchangeArrayIndexType inputType, int count) => Ask(server => server.MWalletExchangeToToken(inputType, count)).LeaveRunning();

    public void RequestTokenToCost(string secret, int id, int count) => Ask(server => server.MWalletExchangeToCost(secret, id, count)).LeaveRunning();

    public void RequestCostToTokenCompleteCheck(MWalletExchangeToTokenUid uid) => Ask(server => server.MWalletExchangeToTokenCompletedCheck(uid), ExchangeStep.TakeTokens).LeaveRunning();

    public void RequestTokenToCostCompleteCheck(MWalletExchangeToCostUid uid) => Ask(server => server.MWalletExchangeToCostCompletedCheck(uid), ExchangeStep.ConfirmSpent).LeaveRunning();

    public void RequestTokenToCostComplete(MWalletExchangeToCostUid uid) => Ask(server => server.MWalletExchangeToCostCompleted(uid), ExchangeStep.TakeGoods).LeaveRunning();

    private async Task LookIntoWallet()
    {
        // Without an answer the old state stays. The scene may be gone after the await, hence the
        // look at this.
        if (!ExchangeOffice.IsOpen || await Requests.AskPlainly(static server => server.MWalletKlipInfo()) is not { } wallet || !this) return;
        // An answer with an error counts as not connected, and empties address and balances.
        IsConnected = wallet.ret__ == eSERVER_ERROR.SUCCESS;
        WalletAddress = IsConnected ? wallet.address : "";
        (_telmiWalletBalance, _pruvoWalletBalance) = IsConnected ? (TokenAmount.Read(wallet.balance), TokenAmount.Read(wallet.native_asset_balance)) : default;
        ShowPage();
    }

    /// <param name="step">What has to wait after a failure, also when no answer came.</param>
    private async Task Ask<TReply>(Func<ServerPrx, ValueTask<TReply>> request, ExchangeStep step = ExchangeStep.None) where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (!ExchangeOffice.IsOpen) return;
        var isDone = await Requests.Ask(request);
        // The waits are kept outside the scene, so they are set even if it has closed meanwhile.
        // Ending None does nothing, as no wait is begun for it. Without a row in BasicInfo the
        // wait is 0 seconds.
        if (isDone) Waits.End(step);
        else if (step != ExchangeStep.None) Waits.Begin(step, BasicInfo.Array_.FirstOrDefault()?.WalletCheckCoolTime ?? 0);
        if (isDone && this) await LookIntoWallet();
    }
}
