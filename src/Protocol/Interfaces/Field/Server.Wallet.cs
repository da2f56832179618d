/*
 * Connects and queries a wallet, then exchanges to tokens or to cost. A running exchange is
 * followed up by uid, and the two directions have separate uid types, so they cannot be mixed up.
 */
using Shared;

namespace MultiGame;

/// <summary>Exchange with an outside wallet.</summary>
partial interface Server
{
    eSERVER_ERROR MWalletKlipConnection(string mwallet_uid, string mwallet_secret);
    eSERVER_ERROR MWalletKlipInfo(out string address, out string balance, out string native_asset_balance);
    eSERVER_ERROR MWalletExchangeToToken(eMWalletTokenExchangeArrayIndexType type, int count);
    eSERVER_ERROR MWalletExchangeToTokenCompletedCheck(MWalletExchangeToTokenUid uid);
    eSERVER_ERROR MWalletExchangeToCost(string mwallet_secret, int id, int count);
    eSERVER_ERROR MWalletExchangeToCostCompletedCheck(MWalletExchangeToCostUid uid);
    /// <summary>
    /// Only this direction has a completing call besides its check.
    /// </summary>
    eSERVER_ERROR MWalletExchangeToCostCompleted(MWalletExchangeToCostUid uid);
}
