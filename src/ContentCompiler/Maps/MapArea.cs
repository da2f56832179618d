using System.Globalization;
using System.Numerics;
using ContentCompiler.Levels;
using TBL.PathInfoTable;
using TBL.ReferenceLevelTable;

namespace ContentCompiler.Maps;

/// <summary>The part of a scene that its map shows, and the asset that the picture becomes.</summary>
internal sealed record MapArea(string Picture, Vector3 Center, Vector3 Size)
{
    /// <summary>The picture covers a square, whatever the area's shape.</summary>
    public float Side => MathF.Max(Size.X, Size.Z);

    /// <summary>What the tables say of a scene's map; none when it has no map.</summary>
    public static MapArea? Find(string scene, ContentJob job)
    {
        var (areas, maps) = (new LevelRows(AreaPath.Sheet_, job), new LevelRows(ReferenceTable.Sheet_, job));
        foreach (var id in maps.Ids)
            if (int.TryParse(maps.Cell(id, "Path_ID"), out var area) && areas.Contains(area)
                && areas.Cell(area, "ScenePath").Equals(scene, StringComparison.OrdinalIgnoreCase))
                return new MapArea(maps.Cell(id, "MinimapBG"), Vector(id, "MinimapCenter"), Vector(id, "MinimapSize"));
        return null;

        Vector3 Vector(int id, string name) => new(Number(id, name + "X"), Number(id, name + "Y"), Number(id, name + "Z"));

        float Number(int id, string column) => float.TryParse(maps.Cell(id, column), CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    public bool Holds(Vector3 place) => MathF.Abs(place.X - Center.X) <= Size.X / 2 && MathF.Abs(place.Z - Center.Z) <= Size.Z / 2;
}
