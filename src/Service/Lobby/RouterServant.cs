/*
 * Finds the account that a sign-in belongs to, makes a Player for it and answers with the proxy of
 * his LobbySession. service.Online is keyed by account, so a second sign-in first takes the
 * earlier player out and ends him before the new one is entered.
 */
using OutGame;

namespace Service;

/// <summary>Signs players in and gives each a lobby of its own.</summary>
internal sealed class RouterServant(GameService service) : RouterOverride_
{
    private const int NationalCode = 23;

    public override void RequestOutGameServer(AuthBase authInfo, ClientCallbackPrx clientCallback, int platform, string language,
        string bundleIdentifier, string version, int versionNumber, string ip, Delegate_RequestOutGameServer__out__ return_action__, Current current__)
    {
        // Another kind of authInfo, or none, leaves no OTP to look up. A null callback is refused
        // as well, since the player is reached through it.
        if (service.SignIns.Find((authInfo as DevelopAuth)?.OTP) is not { } account || clientCallback.IsNull)
        {
            return_action__(eSERVER_ERROR.FAILURE_SIGNIN_RE_TRY, new GameServerPrx(), service.Now, NationalCode, -1, 0);
            return;
        }
        if (service.Online.Remove(account.Uid, out var earlier))
        {
            // He is told before he is ended, so that his client learns the reason.
            earlier.Lobby.ConnectionDuplicated();
            earlier.End();
        }
        var player = new Player(service, account, clientCallback, current__.Transceiver!) { Language = language };
        service.Online[account.Uid] = player;
        var lobby = GameServerPrxHelper.Cast(player.Offer(new LobbySession(player)))!;
        return_action__(eSERVER_ERROR.SUCCESS, lobby, service.Now, NationalCode, -1, (byte)(player.IsGameMaster ? 1 : 0));
    }
}
