using ContentCompiler.Models;
using LevelDesign;

namespace ContentCompiler.Levels;

/// <summary>A level that was read. Where its portals lead can be checked only once all levels are known.</summary>
internal sealed record Level(string Name, Node Root, LDScene Scene)
{
    public List<(Node Node, int Zone, int Gate)> Exits { get; } = [];

    public bool IsZone => Scene._world_type is eWorldType.Town or eWorldType.HuntingField;

    public bool HasArrival(int gate) => Array.Exists(Scene._playerSpawnPoints, place => place.WarpGateID == gate);
}
