/*
 * Turns the XML of one level into a Level whose LDScene is filled. The static Read makes a reader
 * for a single use; its constructor finds the scenes that belong to the file's name, and the
 * private Read then takes the world, the points and the remaining elements in that order. What may
 * occur many times gathers in the lists here and goes into the scene only at the end. Wrong text
 * ends the reading with an exception, so a caller gets a finished level or none.
 */
using System.Numerics;
using ContentCompiler.Models;
using LevelDesign;
using MultiGame;

namespace ContentCompiler.Levels;

/// <summary>Reads the text of one level.</summary>
internal sealed partial class LevelReader
{
    private readonly Node _root;
    private readonly LevelTables _tables;
    private readonly Level _level;
    private readonly ObjectNumbers _numbers;
    private readonly PathGraph _paths = new();
    private readonly List<LDNodeRoaming> _strolls = [];
    private readonly List<LDSpawnGroup> _groups = [];
    private readonly List<LDRandomSpawnObject> _randoms = [];
    private readonly List<LDLaneSpawnObject> _lanes = [];
    private readonly List<LDPlayerSpawnInfo> _arrivals = [];
    private readonly List<LDPlayerSpawnInfo> _bossArrivals = [];
    private readonly List<LDBattlePlayerSpawnInfo> _teamArrivals = [];
    private readonly List<LDSummonSpawnInfo> _summons = [];

    private LevelReader(SourceFile source, LevelTables tables)
    {
        // The name without its folders ties the level to its rows: ScenesOf compares it, ignoring
        // case, with the LevelPath of each area, and several areas may match.
        var name = Path.GetFileName(source.AssetPath);
        _root = new Node(source, source.ReadXml());
        _tables = tables;
        _level = new Level(name, _root, new LDScene { _Scene_Path_ID = tables.ScenesOf(name) });
        // Looks through the whole tree for chosen numbers beforehand, so that a free number cannot
        // collide with one that is written further down.
        _numbers = new ObjectNumbers(_root);
    }

    private LDScene Scene => _level.Scene;

    public static Level Read(SourceFile source, LevelTables tables)
    {
        var reader = new LevelReader(source, tables);
        reader.Read();
        return reader._level;
    }

    private void Read()
    {
        if (_root.Kind != "level") throw _root.Error("A level begins with <level>.");
        if (Scene._Scene_Path_ID.Length == 0) throw _root.Error($"No row of {_tables.Areas.Name} has the LevelPath \"{_level.Name}\".");
        ReadWorld();
        // Paths come first, since what stands in the level is joined to them.
        foreach (var point in _root.Children.Where(node => node.Kind == "point")) ReadPoint(point);
        foreach (var node in _root.Children.Where(node => node.Kind != "point")) Read(node);

        // Only here are the neighbours looked up by name, so a point may name one that comes after
        // it.
        Scene._nodes = _paths.ToNodes();
        Scene._nodeRoamings = [.. _strolls];
        Scene._spawn_groups = [.. _groups];
        Scene._random_spawn_objects = [.. _randoms];
        Scene._lane_spawn_objects = [.. _lanes];
        Scene._battle_player_spawn_infos = [.. _teamArrivals];
        Scene._playerSpawnPoints = [.. _arrivals];
        Scene._bossSpawnPoints = [.. _bossArrivals];
        Scene._summonSpawnPoints = [.. _summons];
    }

    /// <summary>Zones are known by their scene; other worlds say which they are.</summary>
    private void ReadWorld()
    {
        // This must come before Fill, which leaves alone what the element does not name: the
        // zone's values serve as defaults, and the attributes "world" and "row" of the level
        // replace them.
        if (_tables.FindZone(Scene._Scene_Path_ID) is { } zone) (Scene._world_type, Scene._tbl_id) = (_tables.WorldOf(zone), zone);
        // The result can be dropped, because LDScene is a class and Fill writes into the object
        // itself.
        RecordText.Fill(_root, Scene);
        _root.Finish();
    }

    private void ReadPoint(Node node)
    {
        _paths.Add(RecordText.Fill(node, new LDNodeObject { nodeID = "" }), node, node.List("to"));
        node.Finish();
    }

    private void Read(Node node)
    {
        switch (node.Kind)
        {
            case "arrival": _arrivals.Add(RecordText.Fill(node, new LDPlayerSpawnInfo())); break;
            case "person": Place(node, eObjectType.NPC, _tables.People); break;
            case "monster": Place(node, eObjectType.MONSTER, _tables.Monsters); break;
            case "prop": Place(node, eObjectType.PROP, _tables.Props); break;
            case "portal": ReadPortal(node); break;
            case "trigger": ReadTrigger(node); break;
            case "when": Scene._conditions.Add(RecordText.ReadCondition(node)); break;
            case "group": ReadGroup(node); break;
            // A Vector3 is made from a span of numbers and needs three of them, hence the 3 asked
            // of Rows.
            case "stroll": _strolls.Add(new LDNodeRoaming(node.Id("id", 0), Array.ConvertAll(node.Rows("over", 3), place => new Vector3(place)))); break;
            case "teamArrival": _teamArrivals.Add(RecordText.Fill(node, new LDBattlePlayerSpawnInfo())); break;
            case "bossArrival": _bossArrivals.Add(RecordText.Fill(node, new LDPlayerSpawnInfo())); break;
            case "summon": _summons.Add(RecordText.Fill(node, new LDSummonSpawnInfo())); break;
            case "lane": _lanes.Add(RecordText.Fill(node, new LDLaneSpawnObject())); break;
            case "random": _randoms.Add(RecordText.Fill(node, new LDRandomSpawnObject())); break;
            // The scene has one field for this, so it is assigned instead of being gathered in a
            // list.
            case "bossArea": Scene.bossBattleArea = RecordText.Fill(node, new LDBossBattleArea()); break;
            default: throw node.Error($"A level has no \"{node.Kind}\".");
        }
        // Comes after the cases, when they have read what they want from the element.
        node.Finish();
    }
}
