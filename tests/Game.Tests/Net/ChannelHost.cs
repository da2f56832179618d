using MultiGame;
using OutGame;
using Protocol.Tests.Tables;
using TBL.PlayerTable;
using TBL.WorldMap;

namespace Game.Tests.Net;

/// <summary>A client in a town of offline play, where the test says what the channel tells.</summary>
public abstract class ChannelHost : GameHost
{
    protected const int OwnId = SmallLevel.OwnId;

    private readonly SmallLevel _level;

    protected ChannelHost(string contentFolder = "")
        : base(contentFolder)
    {
        Rows.Set<EquipInfo>("ClassType=Varnoth");
        Rows.Set<Zone>("ZoneID=1 WorldType=Town");
        Now(Global.NetworkDevice.OutGameServerConnect(new Region(), new DevelopAuth(), LocalServer: true));
        var lobby = Global.NetworkDevice.GetOutGameServerPrx().Value!;
        var uid = Now(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Now(lobby.SelectCharacterAsync(uid, 0, "").AsTask());
        Now(Global.NetworkDevice.SetGameChannelRoomPrx(Now(lobby.JoinZoneChannelAsync(1, 0, 0, Position.MinValue, 0).AsTask()).outClientPrx, localServer: true));
        _level = new SmallLevel(eWorldType.Town, 1);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
    }

    protected Level Level => _level.Level;

    protected BaseNetworkManager Network => _level.Network;

    /// <summary>What the channel tells is said through this.</summary>
    protected static MultiGame.ClientCallbackOverride_ Field => Global.NetworkDevice.GetMultiGameServer().Value!.RequestCallBack!;

    protected static OutGame.ClientCallbackOverride_ Lobby => Global.NetworkDevice.GetOutGameServer().Value!.RequestCallBack!;

    protected T Add<T>(int id, NetCharacter record) where T : Commander, new() => _level.Add<T>(id, record);

    protected static T Now<T>(Task<T> task)
    {
        Assert.True(task.IsCompleted);
        return task.Result;
    }
}
