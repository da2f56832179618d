using System.Numerics;
using ContentCompiler.Models;
using ZozivuVIR;

namespace ContentCompiler.Levels;

/// <summary>
/// Where a scene ends for those on foot, seen from above. The service moves monsters without knowing the scene: by this it keeps those that
/// rush, flee or are thrown where players can follow.
/// </summary>
internal static class SceneEdges
{
    private const string Name = "Edge";

    /// <summary>Two points for each edge; nothing for a scene without any.</summary>
    public static byte[] Read(string scene, ContentJob job)
    {
        var writer = new BinaryWriter();
        if (job.Use($"Scenes/{scene}.xml") is { } source)
            foreach (var edge in source.ReadXml().Descendants("o").Where(static part => part.Attribute("name")?.Value == Name))
            {
                var parts = new Node(source, edge).Children.ToArray();
                if (Array.Find(parts, static part => part.Kind == "Transform") is not { } place || Array.Find(parts, static part => part.Kind == "BoxCollider") is not { } box)
                    throw new ContentException(source, SourceFile.LineOf(edge), $"An object named {Name} needs a place and a box.");
                var (center, (sin, cos)) = (place.Vector("pos", default), MathF.SinCos(place.Vector("rotation", default).Y * Maths.Rotation.Radians));
                var half = new Vector3(sin, 0, cos) * (box.Vector("size", Vector3.One).Z / 2);
                foreach (var end in (Vector3[])[center - half, center + half]) writer.WriteValue(new Vector2(end.X, end.Z));
            }
        return writer.Written.ToArray();
    }
}
