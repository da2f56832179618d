namespace Game;

/// <summary>
/// Moves the player between the screens and worlds of the game. It outlives the scenes that it changes; a second one, of a scene that
/// was opened again, gives way.
/// </summary>
public sealed partial class Main : SingletonComponent<Main>
{
    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static BaseGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live();

    private static BaseNetworkManager? NetworkMgr => Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live();

    /// <summary>The lobby of the present session.</summary>
    internal static OutGame.GameServerPrx? Lobby => Global.NetworkDevice.GetOutGameServerPrx().Value;

    protected override void OnCreated()
    {
        if (_instance != null)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        _instance = this;
        Owner.SurviveLoads();
    }
}
