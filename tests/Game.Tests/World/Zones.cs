/*
 * Fills the global tables with three zones and lets a test add levels to them, built from nodes
 * and gates. Found sets the rows and reads the level data, and Add then appends to that list,
 * which it takes to be there.
 */
using System.Numerics;
using LevelDesign;
using Protocol.Tests.Tables;
using TBL.PathInfoTable;
using TBL.WorldMap;

namespace Game.Tests.World;

/// <summary>A town, 1, and two fields, 2 and 3, whose ways a test lays.</summary>
internal static class Zones
{
    public static void Found()
    {
        Rows.Set<AreaPath>();
        Rows.Set<Zone>("ZoneID=1 WorldType=Town ScenePathID=11", "ZoneID=2 WorldType=HuntingField ScenePathID=12", "ZoneID=3 WorldType=HuntingField ScenePathID=13");
        Global.DataManager.LevelDesignData.ReadData(DeviceLanguage.English, false);
    }

    /// <summary>
    /// The path id follows the rows in Found: zone 2 gets 12. Each zone but 1 becomes a hunting
    /// field.
    /// </summary>
    public static void Add(int zone, params LDNodeObject[] nodes) => Global.DataManager.LevelDesignData.LDList!._SceneList.Add(new LDScene
    {
        _Scene_Path_ID = [10 + zone],
        _world_type = zone == 1 ? eWorldType.Town : eWorldType.HuntingField,
        _tbl_id = zone,
        _nodes = nodes,
        _conditions = [],
        _objects = [],
        _playerSpawnPoints = [],
    });

    public static LDNodeObject Node(string id, Vector3 place, params string[] connections) =>
        new() { nodeID = id, _position = place, _connections = connections };

    /// <summary>
    /// Target and place go into the id, so two gates to one zone differ as long as they stand
    /// apart.
    /// </summary>
    public static LDNodeObject Gate(Vector3 place, int zone) => Node($"gate to {zone} at {place}", place) with { _zoneID = zone };
}
