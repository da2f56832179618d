using TBL;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.GuildTable;
using TBL.PathInfoTable;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;
using TBL.WorldMap;

namespace Game;

/// <summary>What the tables say of a world that the player enters.</summary>
/// <param name="Area">The scene and its music; without one there is nothing to load.</param>
/// <param name="IsContent">A run whose time is measured.</param>
internal readonly record struct WorldEntrance(AreaPath? Area, short MonsterLevel = 0, bool IsPvp = false, bool IsContent = false)
{
    private const int BattleTestMode = 20001;

    /// <summary>None for a world that cannot be entered; other gaps in the tables are only logged.</summary>
    public static WorldEntrance? Find(eWorldType type, int id, int level) => type switch
    {
        eWorldType.Town => OfZone(id, levelWithoutZone: -1),
        eWorldType.HuntingField => OfZone(id, levelWithoutZone: 0),
        eWorldType.Guild => new(AreaOf(First(GuildZone.Array_, zone => zone.ID == id)?.ScenePathID, type), IsContent: true),
        eWorldType.Dungeon or eWorldType.Raid => OfDungeon(id, level),
        eWorldType.PVPHonor => new(AreaOf(id, type), IsPvp: true, IsContent: true),
        eWorldType.PVPCrimsonBattle => new(AreaOf(id, type), IsContent: true),
        eWorldType.ChallengeTower => new(AreaOf(ModeOf(type, id)?.ScenePathID, type), (short)level, IsContent: true),
        eWorldType.Velmarch => new(AreaOf(ModeOf(type, id)?.ScenePathID, type), IsContent: true),
        eWorldType.DailyDungeon => OfDailyDungeon(id),
        eWorldType.GuardianRun => OfGuardianRun(),
        _ => new(AreaOf(First(GameMode.Array_, mode => mode.WorldType == type)?.ScenePathID, type)),
    };

    /// <summary>The rules of a world.</summary>
    public static GameMode? ModeOf(eWorldType type, int id)
    {
        var mode = type switch
        {
            eWorldType.Town or eWorldType.HuntingField => Zone.Find(id)?.GameModeID,
            eWorldType.Guild => Array.Find(GuildZone.Array_, zone => zone.ID == id)?.GameModeID,
            eWorldType.PVPHonor or eWorldType.PVPCrimsonBattle or eWorldType.Preview =>
                Array.Find(GameMode.Array_, mode => mode.WorldType == type)?.ID,
            eWorldType.ChallengeTower => EntryInfo.Array_.FirstOrDefault()?.GameModeTableID,
            eWorldType.Velmarch => TBL.PveVelmarch.BaseValue.Array_.FirstOrDefault()?.GameModeID,
            eWorldType.DailyDungeon => TBL.PveDailyDungeon.BaseValue.Array_.FirstOrDefault()?.GameModeID,
            eWorldType.BattleTest => BattleTestMode,
            eWorldType.GuardianRun => TBL.GuardianRun.BaseValue.Array_.FirstOrDefault()?.GameModeID,
            _ => DungeonInfo.Find(id)?.GameModeID,
        };
        return GameMode.Map_.GetValueOrDefault(mode ?? 0);
    }

    private static WorldEntrance OfZone(int id, short levelWithoutZone)
    {
        if (First(Zone.Array_, zone => zone.ZoneID == id) is not { } zone) return new(null, levelWithoutZone);
        var area = AreaPath.Map_.GetValueOrDefault(zone.ScenePathID);
        if (area is null) Log.Warning($"zoneID:{id}");
        return new(area, zone.MonsterLevel, zone.IsPvP);
    }

    private static WorldEntrance OfDungeon(int id, int level) => DungeonLevels.Find(id, level) is { } stage
        ? new(AreaPath.Map_.GetValueOrDefault(stage.ScenePathID), stage.MonsterLevel, IsContent: true)
        : new(null);

    private static WorldEntrance? OfDailyDungeon(int id)
    {
        if (First(DungeonPlayInfo.Array_, play => play.ID == id) is not { } stage)
        {
            Log.Error($"no DailyDungeon Index :{id}");
            return null;
        }
        return Enterable(stage.ScenePathID, stage.MonsterLevel);
    }

    private static WorldEntrance? OfGuardianRun()
    {
        if (First(TBL.GuardianRun.BaseValue.Array_) is { } rules) return Enterable(rules.ScenePathID, 0);
        Log.Error("GuardianFestival BaseValue Not Found..!!!");
        return null;
    }

    private static WorldEntrance? Enterable(int pathId, short monsterLevel)
    {
        if (AreaPath.Map_.TryGetValue(pathId, out var area)) return new(area, monsterLevel, IsContent: true);
        Log.Error($"no TBL.PathInfoTable.AreaPath Index :{pathId}");
        return null;
    }

    private static AreaPath? AreaOf(int? pathId, eWorldType type)
    {
        if (pathId is { } known && AreaPath.Map_.TryGetValue(known, out var area)) return area;
        Log.Warning($"no PathInfoTable eWorldType:{type}");
        return null;
    }

    private static T? First<T>(T[] rows, Predicate<T>? condition = null) where T : class =>
        condition is null ? rows.FirstOrDefault() : Array.Find(rows, condition);
}
