using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.GuildTable;
using TBL.WorldMap;

namespace Service;

/// <summary>What a channel plays: a zone, which characters come back to, or a battle, which they do not.</summary>
/// <param name="IsStory">It is played in the scene in which the player stands already.</param>
/// <param name="ListsPeople">Clients do not take people and portals from the level by themselves.</param>
internal sealed record Stage(int ScenePathID, short MonsterLevel, bool IsPvP = false, Zone? Zone = null, bool IsStory = false, int GameModeID = 0, bool ListsPeople = false)
{
    public static Stage Of(Zone zone) => new(zone.ScenePathID, zone.MonsterLevel, zone.IsPvP, zone, GameModeID: zone.GameModeID);

    public static Stage Of(GuildZone ground) => new(ground.ScenePathID, ground.MonsterLevel, ground.IsPVP, GameModeID: ground.GameModeID, ListsPeople: true);

    public int MostPlayers => GameMode.Map_.GetValueOrDefault(GameModeID)?.LimitPlayerMax is > 0 and var most ? most : int.MaxValue;

    /// <summary>Whether companions can help each other up here.</summary>
    public bool AllowsHelp => GameMode.Map_.GetValueOrDefault(GameModeID) is not { UsableRevivalHelp: false };

    /// <summary>Null for a dungeon or difficulty that does not exist.</summary>
    /// <param name="isByGate">Whoever walks in alone finds a level of its own there, if the dungeon has one for that.</param>
    public static Stage? OfDungeon(int id, int difficulty, bool isByGate = false)
    {
        if (!DungeonInfo.Map_.TryGetValue(id, out var dungeon) || difficulty < 0 || difficulty >= dungeon.LevelInfoID.Length
            || !DungeonLevelInfo.Map_.TryGetValue(dungeon.LevelInfoID[difficulty], out var info)) return null;
        var stage = new Stage(info.ScenePathID, info.MonsterLevel, GameModeID: dungeon.GameModeID);
        return isByGate && info is { FieldScenePathID: > 0, FieldSingleMonsterLevel: > 0 }
            ? stage with { ScenePathID = info.FieldScenePathID, MonsterLevel = info.FieldSingleMonsterLevel } : stage;
    }

    public static Stage? OfMode(int id, bool isPvP = false) =>
        GameMode.Map_.TryGetValue(id, out var mode) ? new Stage(mode.ScenePathID, 1, isPvP, GameModeID: id) : null;

    public static Stage? OfMode(eWorldType world, bool isPvP = false) =>
        Array.Find(GameMode.Array_, mode => mode.WorldType == world) is { } mode ? OfMode(mode.ID, isPvP) : null;
}
