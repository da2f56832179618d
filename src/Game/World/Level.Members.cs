namespace Game;

/// <summary>The root of a world's scene.</summary>
public partial class Level : SingletonComponent<Level>
{
    /// <summary>The scene's characters.</summary>
    public QXCommanderManager? CommanderMgr => null;

    /// <summary>The scene's game manager, if it is of this kind.</summary>
    public T? GetGameMgr<T>() where T : BaseGameManager => null;

    /// <summary>The scene's network manager, if it is of this kind.</summary>
    public T? GetNetworkMgr<T>() where T : BaseNetworkManager => null;

    /// <summary>Makes the own character ready to leave.</summary>
    public void PrepareJoinWorld() => Unbuilt.Tell();

    public void InitNetworkMgr() => Unbuilt.Tell();

    public void DestroyNetworkMgr() => Unbuilt.Tell();
}
