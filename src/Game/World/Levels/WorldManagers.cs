/*
 * Pairs each world type with two functions that add its game manager and its network manager to a
 * level's object. Of only looks the pair up; nothing is attached until the caller invokes AddGame
 * and AddNetwork. The pairs are built once and shared, and keep nothing of a level.
 */
namespace Game;

/// <summary>The game manager and the network manager of a kind of world.</summary>
internal sealed class WorldManagers
{
    /// <summary>
    /// Must stay above s_all: static fields are set in the order of the text, so the table would
    /// otherwise store null for its three dungeon worlds.
    /// </summary>
    private static readonly WorldManagers s_dungeon = Use<DungeonGameManager, DungeonNetworkManager>();
    private static readonly WorldManagers s_other = Use<BaseGameManager, BaseNetworkManager>();

    private static readonly Dictionary<eWorldType, WorldManagers> s_all = new()
    {
        [eWorldType.Town] = Use<TownManager, BaseNetworkManager>(),
        [eWorldType.HuntingField] = s_dungeon,
        [eWorldType.Guild] = Use<GuildAgitGameManager, GuildAgitNetworkManager>(),
        [eWorldType.Dungeon] = s_dungeon,
        [eWorldType.Raid] = s_dungeon,
        [eWorldType.PVPHonor] = Use<PVPHonorGameManager, PVPHonorNetworkManager>(),
        [eWorldType.PVPCrimsonBattle] = Use<PVPCrimsonGameManager, PVPCrimsonNetworkManager>(),
        [eWorldType.ChallengeTower] = Use<ChallengeTowerGameManager, ChallengeTowerNetworkManager>(),
        [eWorldType.Velmarch] = Use<VelmarchGameManager, VelmarchNetworkManager>(),
        [eWorldType.DailyDungeon] = Use<DailyDungeonGameManager, DailyDungeonNetworkManager>(),
        [eWorldType.BattleTest] = Use<BattleFieldTestGameManager, DungeonNetworkManager>(),
        [eWorldType.GuardianRun] = Use<GuardianFestivalGameManager, GuardianFestivalNetworkManager>(),
    };

    private WorldManagers(Func<SceneObject, BaseGameManager> addGame, Func<SceneObject, BaseNetworkManager> addNetwork) =>
        (AddGame, AddNetwork) = (addGame, addNetwork);

    public Func<SceneObject, BaseGameManager> AddGame { get; }

    public Func<SceneObject, BaseNetworkManager> AddNetwork { get; }

    /// <summary>
    /// A world type without an entry gets the base managers rather than an exception.
    /// </summary>
    public static WorldManagers Of(eWorldType world) => s_all.GetValueOrDefault(world, s_other);

    /// <summary>
    /// Each call of a stored function makes a new component.
    /// </summary>
    private static WorldManagers Use<TGame, TNetwork>() where TGame : BaseGameManager, new() where TNetwork : BaseNetworkManager, new() =>
        new(level => level.AddComponent<TGame>(), level => level.AddComponent<TNetwork>());
}
