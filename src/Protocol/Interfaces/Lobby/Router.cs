using Shared;

namespace OutGame;

/// <summary>Signs a player in and names the lobby server to go on with.</summary>
[Interface(0x9E810492)]
interface Router
{
    /// <summary>An <paramref name="outAuthErrorCodeIndex"/> of 0 or more means that the player has to sign in again.</summary>
    eSERVER_ERROR RequestOutGameServer(AuthBase authInfo, ClientCallback clientCallback, int platform, string language,
        string bundleIdentifier, string version, int versionNumber, string ip, out GameServer outGameSession, out DateTime outNow,
        out int outNationalCode, out int outAuthErrorCodeIndex, out byte outGMLevel);
}
