namespace Game;

public partial class Level
{
    /// <summary>The scene's characters.</summary>
    public static QXCommanderManager? CommanderMgr => null;

    /// <summary>The scene's game manager, if it is of this kind.</summary>
    public static T? GetGameMgr<T>() where T : class => null;
}
