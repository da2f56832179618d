/*
 * Takes the client's wallet calls and hands them to the wallet methods of Hand. All but
 * MWalletKlipInfo run as a deed through _player.Do, which is given return_action__.Invoke to
 * answer with. Connecting a wallet and starting an exchange need a town, while the later steps do
 * not. Getting tokens takes two calls, the start and the completed check; spending them takes
 * three, as the check only confirms and the last call hands over the goods.
 */
namespace Service;

// The exchange office stands in towns. Passwords go no further than these methods.
internal sealed partial class FieldSession
{
    public override void MWalletKlipConnection(string mwallet_uid, string mwallet_secret, Delegate_MWalletKlipConnection__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            NeedOffice();
            // Any secret that is not empty will do, and only the uid goes on to ConnectWallet.
            Need(mwallet_secret.Length > 0, eSERVER_ERROR.MWALLET_KLIP_CONNECTION_FAILURE_1_2);
            deed.Mine.ConnectWallet(mwallet_uid);
        }, return_action__.Invoke);

    public override void MWalletKlipInfo(Delegate_MWalletKlipInfo__out__ return_action__, Current current__)
    {
        // This only reads, so it needs no deed. Without a wallet the client gets the failure code
        // and empty texts.
        if (Service.Wallets.Find(Me.Uid.Value) is { } wallet) return_action__(eSERVER_ERROR.SUCCESS, wallet.address, wallet.Balance(eTokenUIType.TELMI), wallet.Balance(eTokenUIType.PRUVO));
        else return_action__(eSERVER_ERROR.MWALLET_KLIP_INFO_FAILURE_1_1, "", "", "");
    }

    public override void MWalletExchangeToToken(eMWalletTokenExchangeArrayIndexType type, int count, Delegate_MWalletExchangeToToken__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            NeedOffice();
            deed.Mine.GiveForTokens(type, count);
        }, return_action__.Invoke);

    /// <summary>
    /// Works outside towns too, so a player who has left the office can still collect.
    /// </summary>
    public override void MWalletExchangeToTokenCompletedCheck(MWalletExchangeToTokenUid uid, Delegate_MWalletExchangeToTokenCompletedCheck__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.TakeTokens(uid), return_action__.Invoke);

    public override void MWalletExchangeToCost(string mwallet_secret, int id, int count, Delegate_MWalletExchangeToCost__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            NeedOffice();
            Need(mwallet_secret.Length > 0, eSERVER_ERROR.MWALLET_EXCHANGE_TO_COST_FAILURE_1_1);
            deed.Mine.SpendTokens(id, count);
        }, return_action__.Invoke);

    public override void MWalletExchangeToCostCompletedCheck(MWalletExchangeToCostUid uid, Delegate_MWalletExchangeToCostCompletedCheck__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.ConfirmSpent(uid), return_action__.Invoke);

    /// <summary>
    /// Refused until the completed check has confirmed the same uid.
    /// </summary>
    public override void MWalletExchangeToCostCompleted(MWalletExchangeToCostUid uid, Delegate_MWalletExchangeToCostCompleted__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.TakeForTokens(uid), return_action__.Invoke);

    /// <summary>
    /// Without a zone the comparison is false, so the call is refused then as well.
    /// </summary>
    private void NeedOffice() => Need(Zone?.WorldType == eWorldType.Town, eSERVER_ERROR.MWALLET_USE_ONLY_TOWN);
}
