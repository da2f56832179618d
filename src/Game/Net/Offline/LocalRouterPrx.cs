/*
 * Admits every caller without looking at the sign-in data or version, and returns a new
 * LocalOutGameServerPrx that shares this router's callback. The error index is -1 because
 * OutGameServer.Accept takes 0 or more as a demand to sign in again.
 */
using OutGame;

namespace Game;

/// <summary>The router of offline play: lets everybody in.</summary>
public class LocalRouterPrx(ClientCallbackDisp_ clientCallback) : RouterPrx
{
    private const int Korea = 23;

    public ClientCallbackDisp_ ClientCallback { get; } = clientCallback;

    public override ValueTask<TwowayResponseObject_RequestOutGameServer__> RequestOutGameServer(AuthBase authInfo, ClientCallbackPrx clientCallback,
        int platform, string language, string bundleIdentifier, string version, int versionNumber, string ip) => new(new TwowayResponseObject_RequestOutGameServer__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            outGameSession = new LocalOutGameServerPrx(ClientCallback),
            outNow = DateTime.Now,
            outNationalCode = Korea,
            outAuthErrorCodeIndex = -1,
        });
}
