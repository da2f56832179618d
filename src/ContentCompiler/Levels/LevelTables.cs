using ContentCompiler.Models;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.GuildTable;
using TBL.LoadingTable;
using TBL.MonsterTable;
using TBL.NPCTable;
using TBL.PathInfoTable;
using TBL.PropTable;
using TBL.ReferenceLevelTable;
using TBL.WorldMap;

namespace ContentCompiler.Levels;

/// <summary>The tables that levels are checked against.</summary>
internal sealed class LevelTables(ContentJob job)
{
    private readonly LevelRows _zones = new(Zone.Sheet_, job);
    private readonly LevelRows _guildZones = new(GuildZone.Sheet_, job);
    private readonly LevelRows _dungeons = new(DungeonInfo.Sheet_, job);
    private readonly LevelRows _modes = new(GameMode.Sheet_, job);
    private readonly LevelRows _loading = new(Loading.Sheet_, job);
    private readonly LevelRows _maps = new(ReferenceTable.Sheet_, job);

    public LevelRows Areas { get; } = new(AreaPath.Sheet_, job);

    public LevelRows People { get; } = new(NPC.Sheet_, job);

    public LevelRows Monsters { get; } = new(Monster.Sheet_, job);

    public LevelRows Props { get; } = new(Prop.Sheet_, job);

    /// <summary>The scenes that a level serves: the area paths that name it.</summary>
    public int[] ScenesOf(string level) => [.. Areas.Ids.Where(id => Areas.Cell(id, "LevelPath").Equals(level, StringComparison.OrdinalIgnoreCase))];

    public int SceneOf(int zone) => int.TryParse(_zones.Cell(zone, "ScenePathID"), out var scene) ? scene : 0;

    /// <summary>The zone that is played in one of the scenes.</summary>
    public int? FindZone(int[] scenes) => _zones.Ids.Where(zone => scenes.Contains(SceneOf(zone))).Cast<int?>().FirstOrDefault();

    /// <summary>The rules of a world; none only where there are no tables of them at all.</summary>
    public bool HasMode(eWorldType world) => !_modes.Ids.Any() || ModesOf(world).Any();

    /// <summary>What is shown while one waits for a world.</summary>
    public bool HasLoading(eWorldType world) => !_loading.Ids.Any() || _loading.Ids.Any(row => _loading.Cell(row, "WorldType") == world.ToString());

    /// <summary>Players see a map of the world, so its scenes need one. Areas with the same scene share it.</summary>
    public bool LacksMap(eWorldType world, int area) =>
        ModesOf(world).Any(mode => _modes.Cell(mode, "UsableMinimap") == "true")
        && !_maps.Ids.Any(map => int.TryParse(_maps.Cell(map, "Path_ID"), out var other) && Areas.Contains(other) && Areas.Cell(other, "ScenePath") == Areas.Cell(area, "ScenePath"));

    public eWorldType WorldOf(int zone) => Enum.Parse<eWorldType>(_zones.Cell(zone, "WorldType"));

    private IEnumerable<int> ModesOf(eWorldType world) => _modes.Ids.Where(mode => _modes.Cell(mode, "WorldType") == world.ToString());

    /// <summary>The world to which a portal leads: that of the zone, unless the portal names another.</summary>
    public eWorldType WorldOf(Node portal, int id)
    {
        var world = portal.Text("world", "Zone");
        var rows = world switch
        {
            "Zone" => _zones,
            "Guild" => _guildZones,
            "Dungeon" or "Raid" => _dungeons,
            _ => throw portal.Error($"No portal leads to the world \"{world}\"."),
        };
        if (!rows.Contains(id)) throw portal.Error($"There is no {rows.Name} {id}.");
        return rows == _zones ? WorldOf(id) : Enum.Parse<eWorldType>(world);
    }
}
