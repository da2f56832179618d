using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>The connections to lobby, field and party, and the server's clock.</summary>
public sealed partial class NetworkDevice : GlobalManager<NetworkManagerSetting>
{
    private ObjectAdapter? _adapter;
    private OutGameServer? _outGameProxy;
    private MultiGameServer? _multiGameProxy;
    private PartyServer? _partyProxy;

    /// <summary>The development id that the player signs in with.</summary>
    public string Account_id { get; set; } = "";

    public Communicator? Communicator { get; set; }

    /// <summary>Where the servants are that servers call back.</summary>
    public ObjectAdapter? Adapter => _adapter;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("NetworkDevice");
        Init();
        GameThreadJobWorker.s_syncContext = SynchronizationContext.Current;
    }

    /// <summary>Creates what does not exist yet.</summary>
    public void Init()
    {
        Communicator ??= new Communicator(Setting.SendBatchingTime, false, "client");
        _adapter ??= Communicator.CreateObjectAdapter("tcp: 1");
        _outGameProxy ??= Create<OutGameServer>(Communicator, _adapter);
        _multiGameProxy ??= Create<MultiGameServer>(Communicator, _adapter);
        _partyProxy ??= Create<PartyServer>(Communicator, _adapter);
    }

    public override void OnUpdate(float deltaTime)
    {
        NoticeSleep(DateTime.UtcNow);
        _outGameProxy?.Update();
    }

    public override void OnAppEnd()
    {
        DestroyRootObject();
        CloseAllServer();
        Communicator?.Destroy();
        ResetDateTime();
    }

    /// <summary>Signs in to the lobby of a region; none when that fails, which the player is told.</summary>
    public Task<GameServerPrx?> OutGameServerConnect(Region region, AuthBase authInfo, bool LocalServer) =>
        _outGameProxy!.Connect(region, authInfo, LocalServer);

    /// <summary>The lobby, or none.</summary>
    public Const<GameServerPrx?> GetOutGameServerPrx() => _outGameProxy?.GetOutGameServerPrx() ?? default;

    public Const<OutGameServer?> GetOutGameServer() => new(_outGameProxy);

    /// <summary>The connection to the present channel.</summary>
    public Const<MultiGameServer?> GetMultiGameServer() => new(_multiGameProxy);

    /// <summary>The present channel, or none.</summary>
    public Const<ServerPrx?> GetMultiGameServerPrx() => _multiGameProxy?.GameServerPrx ?? default;

    /// <summary>Connects to a channel; none when that fails.</summary>
    public Task<ServerPrx?> SetGameChannelRoomPrx(ServerPrx prx, bool localServer) => _multiGameProxy!.SetGameChannelRoomPrx(prx, localServer);

    /// <summary>Connects to a party's room; none when that fails.</summary>
    public Task<WaitingRoomChannel.ServerPrx?> SetPartyPrx(WaitingRoomChannel.ServerPrx prx) => _partyProxy!.SetPartyChannelRoomPrx(prx);

    /// <summary>The connection to a party's room.</summary>
    public Const<PartyServer?> GetPartyServer() => new(_partyProxy);

    /// <summary>The party's room, or none.</summary>
    public Const<WaitingRoomChannel.ServerPrx?> GetPartyPrx() => _partyProxy?.ServerPrx ?? default;

    public void CloseOutGameServer() => _outGameProxy?.Close();

    public void CloseChatGameServer()
    {
        Global.ChatManager?.FinalizePublicChannelSession();
        Global.ChatManager?.FinalizeInviteChannelSession();
        Global.ChatManager?.FinalizeGuildChannelSession();
    }

    public void ClosePartyServer() => _partyProxy?.Leave();

    public void CloseMultiServerSafe() => _multiGameProxy?.Leave();

    /// <summary>Starts again from no connection; only a party's room stays.</summary>
    public void CloseAllServer()
    {
        CloseChatGameServer();
        _multiGameProxy?.Close();
        CloseOutGameServer();
    }

    /// <summary>Whether the device reaches a network, and which kind.</summary>
    public bool IsInternetConnected(out string str)
    {
        var reachability = Device.Reachability;
        str = reachability switch
        {
            Reachability.Local => "WIFI",
            Reachability.Carrier => "3G/LTE",
            _ => reachability.ToString(),
        };
        return reachability != Reachability.None;
    }

    public void SetBatchedSendTime(int milliseconds)
    {
        if (Communicator != null) Communicator.BatchedSendTime = milliseconds;
    }

    private static T Create<T>(Communicator communicator, ObjectAdapter adapter) where T : BaseServer, new()
    {
        var server = new T();
        server.Init(communicator, adapter);
        return server;
    }
}
