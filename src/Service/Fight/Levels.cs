using System.Numerics;
using LevelDesign;
using MultiGame;
using TBL.PathInfoTable;

namespace Service;

/// <summary>What designers placed in the scenes: where players arrive and monsters live.</summary>
internal sealed class Levels
{
    private readonly List<LDScene> _scenes = [];
    private readonly Dictionary<LDScene, Edges> _edges = [];

    public Levels(string content, string language)
    {
        var files = GameTables.FindFiles(content, language);
        if (files.Count == 0) return;
        foreach (var name in AreaPath.Array_.Select(area => area.LevelPath).Where(name => name.Length > 0).Distinct())
        {
            if (files.TryGetValue(name, out var path)) Read(path, files.GetValueOrDefault(name + "_Edges"));
            else GameService.Log.Warning($"There is no level {name}.");
        }
    }

    public LDScene? Find(Stage stage) => _scenes.Find(scene => scene._Scene_Path_ID.Contains(stage.ScenePathID));

    public Edges EdgesOf(Stage stage) => Find(stage) is { } scene ? _edges.GetValueOrDefault(scene, Edges.None) : Edges.None;

    /// <summary>Where players arrive who come through a gate; unknown gates lead to the first place.</summary>
    public Position Arrival(Stage stage, int gate)
    {
        if (Find(stage)?._playerSpawnPoints is not { Length: > 0 } places) return default;
        var place = places.FirstOrDefault(place => place.WarpGateID == gate, places[0]);
        return new Position(place.Position, place.radY);
    }

    /// <summary>Where a special node lies, such as those to which quests lead.</summary>
    public Vector3? PlaceOf(Stage stage, int specialNode)
    {
        foreach (var node in Find(stage)?._nodes ?? [])
            if (node._specialNodeID == specialNode) return node._position;
        return null;
    }

    /// <summary>Where a portal leads within its stage: to one of the gates that its trigger opens the way to.</summary>
    public Position? PortalTarget(Stage stage, int portal)
    {
        if (Find(stage) is not { } level || level._objects.Find(item => item._networkSceneID == portal) is not { } prop) return null;
        var trigger = level._objects.Find(item => item is LDObjectTriggerBox && item._position == prop._position);
        var way = level._conditions.OfType<LDConditionTrigger>().Where(condition => trigger?._networkSceneID == condition._triggerObject)
            .SelectMany(condition => condition._operates).OfType<LDOperateTeleportWarp>().FirstOrDefault();
        return way is { _warpGateIDs.Length: > 0 } ? Arrival(stage, way._warpGateIDs[Random.Shared.Next(way._warpGateIDs.Length)]) : null;
    }

    private void Read(string path, string? edges)
    {
        try
        {
            var reader = new BinaryReader(File.ReadAllBytes(path));
            if (reader.Remaining == 0) return;
            reader.ReadInt32();
            var scene = new LDScene();
            scene.Read(ref reader);
            _scenes.Add(scene);
            if (edges != null) _edges[scene] = Edges.Read(File.ReadAllBytes(edges));
        }
        catch (Exception exception)
        {
            GameService.Log.Error($"The level {path} cannot be read", exception);
        }
    }
}
