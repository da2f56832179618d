using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>
/// The network of one scene: hears lobby and field as long as the scene lives, hands what they tell to whom it concerns, and keeps
/// the list of everything that is in the channel.
/// </summary>
public partial class BaseNetworkManager : Component
{
    private OutGameServer? _outGameServer;
    private MultiGameServer? _multiGameServer;

    /// <summary>The lobby, or none.</summary>
    public GameServerPrx? OutGameProxy => _outGameServer?.GetOutGameServerPrx().Value;

    /// <summary>The channel, or none.</summary>
    public ServerPrx? MultiGameProxy => _multiGameServer?.GameServerPrx.Value;

    /// <summary>What the channel calls this client back by.</summary>
    public MultiGame.ClientCallbackPrx? MultiGameClientCallbackPrx => _multiGameServer?.ClientCallbackPrx;

    /// <summary>Reports where the characters of this client go.</summary>
    public NetworkScene NetworkScene { get; } = new();

    /// <summary>Everything in the channel, as it came.</summary>
    public List<NetObject> NetworkObjects { get; set; } = [];

    /// <summary>The characters among <see cref="NetworkObjects"/>, the own player first; none until the game starts.</summary>
    public List<NetCharacter>? Peers { get; set; }

    /// <summary>Begins to hear the servers. Without a field connection only the lobby is heard.</summary>
    public virtual void Init(Const<OutGameServer?> outGameServer, Const<MultiGameServer?> multiGameServer)
    {
        (_outGameServer, _multiGameServer) = (outGameServer.Value, multiGameServer.Value);
        NetworkObjects = [];
        Subscribe();
    }

    /// <summary>The game ended: nothing of its movements is kept.</summary>
    public void ClearScene() => NetworkScene.Init();

    protected override void OnFrame() => NetworkScene.Update();

    protected override void OnDestroyed() => Destroy();

    private void Destroy() => Unsubscribe();
}
