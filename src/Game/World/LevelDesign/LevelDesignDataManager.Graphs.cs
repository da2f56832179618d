using dijkstras;
using LevelDesign;

namespace Game;

// The ways of levels as objects of the scene.
public sealed partial class LevelDesignDataManager
{
    /// <summary>The ways of one area; none where there is no level.</summary>
    public Graph? GetGraph(Transform parent, eWorldType worldType, int zoneId, int levelType)
    {
        if (GetLDGroup(worldType, zoneId, levelType) is not { } level) return null;
        var graph = MakeGraph(parent);
        graph.nodeDictionary[zoneId] = Node.ToNodes(graph.Transform, level, zoneId);
        return graph;
    }

    /// <summary>The ways of all towns and fields.</summary>
    public Graph GetGraph(Transform parent, eWorldType worldType)
    {
        var graph = MakeGraph(parent);
        foreach (var level in Levels)
        {
            if (level._world_type is not (eWorldType.Town or eWorldType.HuntingField)) continue;
            var area = new SceneObject(level._tbl_id.ToString(), graph.Transform);
            if (graph.nodeDictionary.ContainsKey(level._tbl_id)) Log.Error($"중복 Key가 있습니다. : {level._tbl_id}");
            else graph.nodeDictionary[level._tbl_id] = Node.ToNodes(area.Transform, level, level._tbl_id);
        }
        return graph;
    }

    private static Graph MakeGraph(Transform parent) => new SceneObject("Graph", parent).AddComponent<Graph>();
}
