using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

public sealed partial class NetworkDevice
{
    /// <summary>The servers' time; this machine's as long as no server told it.</summary>
    public static DateTime Now => DateTime.UtcNow;

    /// <summary>The lobby, or none.</summary>
    public Const<GameServerPrx?> GetOutGameServerPrx() => default;

    /// <summary>The connection to the present channel, or none.</summary>
    public Const<MultiGameServer?> GetMultiGameServer() => default;

    /// <summary>Connects to a channel; none when that fails.</summary>
    public Task<ServerPrx?> SetGameChannelRoomPrx(ServerPrx prx, bool localServer)
    {
        Unbuilt.Tell();
        return Task.FromResult<ServerPrx?>(null);
    }

    public void CloseChatGameServer() => Unbuilt.Tell();

    public void ClosePartyServer() => Unbuilt.Tell();

    public void CloseMultiServerSafe() => Unbuilt.Tell();

    public void CloseOutGameServer() => Unbuilt.Tell();

    public void CloseAllServer() => Unbuilt.Tell();
}
