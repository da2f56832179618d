/*
 * Puts the managers on the level's owner before Begin opens the screens. Inside the game, the game
 * manager comes first, then effects and characters; the network comes last in both cases. The
 * network manager can also be taken away and brought anew while the others stay.
 */
namespace Game;

public partial class Level
{
    /// <summary>Brings the managers of the world that is entered; a scene outside the game needs the network alone.</summary>
    public void InitializeManagers()
    {
        if (Global.IsInGame)
        {
            _baseGameMgr = Ingame.World.AddGame(Owner);
            _baseGameMgr.OnLevelStart(FindSetting());
            if (_effectManager == null) _effectManager = Owner.AddComponent<EffectManager>();
            if (_commanderManager == null) _commanderManager = Owner.AddComponent<QXCommanderManager>();
        }
        InitNetworkMgr();
    }

    /// <summary>Hears the servers for the present world.</summary>
    public void InitNetworkMgr()
    {
        _baseNetworkManager = Global.IsInGame ? Ingame.World.AddNetwork(Owner) : Owner.AddComponent<BaseNetworkManager>();
        _baseNetworkManager.Init(Global.NetworkDevice.GetOutGameServer(), Global.IsInGame ? Global.NetworkDevice.GetMultiGameServer() : default);
    }

    /// <summary>
    /// Afterwards GetNetworkMgr gives null and IsMultiProxySafe false, until InitNetworkMgr runs
    /// again.
    /// </summary>
    public void DestroyNetworkMgr()
    {
        EngineObject.Destroy(_baseNetworkManager);
        _baseNetworkManager = null;
    }

    /// <summary>
    /// Never null: a scene without its own setting gets a new one with default values.
    /// </summary>
    private ManagerSetting FindSetting()
    {
        if (GetComponentInChildren<IngameManagerSetting>() is { } authored) return authored;
        Log.Warning("IngameManagerSetting component is automatically created");
        return Owner.AddComponent<IngameManagerSetting>();
    }
}
