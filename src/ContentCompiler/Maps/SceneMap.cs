/*
 * Adds the map pictures to a scene that has a row in the tables, and leaves other scenes alone.
 * MapArea gives the extent and Scenery what stands there; from these come the map, its half-size
 * view and the ground picture. Only then is the Level element pointed at them, so Add should run
 * once for each scene element.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;
using Game;

namespace ContentCompiler.Maps;

/// <summary>Gives a scene the map that the tables ask for, and the one of its ground: draws the pictures, and tells the scene's level of them.</summary>
internal static class SceneMap
{
    public static void Add(XElement scene, SourceFile source, ContentJob job)
    {
        if (MapArea.Find(Path.GetFileName(source.AssetPath), job) is not { } area) return;
        var root = scene.Elements("o").FirstOrDefault(root => root.Attribute("name")?.Value == nameof(Level))
            ?? throw new ContentException(source, 0, "A scene with a map needs a root object named Level.");
        // Cells that are no numbers count as 0 and end here, too; the painters divide by these
        // sizes.
        if (area.Size.X <= 0 || area.Size.Z <= 0) throw new ContentException(source, 0, "The map has no size in ReferenceLevelTable.");
        var scenery = Scenery.Read(scene, job);
        // Two opposite corners suffice for a box along the axes. Without corners All is true, and
        // nothing is told.
        if (!scenery.WalkableCorners.All(area.Holds)) job.Warning(source, 0, "Characters can walk beyond the map: enlarge it in ReferenceLevelTable.");
        var picture = job.Keep($"{area} {scenery.Describe()}", work => new MapPainter(area).Paint(scenery, work));
        job.Write(area.Picture + ".jpg", picture);
        job.Write(AreaView.PathOf(area.Picture) + AtlasFile.Extension, job.Keep($"View {area} {scenery.Describe()}", _ => AreaView.Make(picture)));
        var ground = source.AssetPath + "_Ground";
        // The words View and Ground keep the keys apart, since area and description are the same
        // for all three pictures.
        job.Write(ground + ".png", job.Keep($"Ground {area} {scenery.Describe()}", work => new GroundPainter(area).Paint(scenery, work)));

        if (root.Element(nameof(Level)) is not { } level) root.Add(level = new XElement(nameof(Level)));
        level.SetAttributeValue(nameof(Level.footStepTexture), "@" + ground);
        level.Add(new XElement(
            "minimapSettingData",
            new XAttribute(nameof(MinimapSetting.MinimapBG), "@" + area.Picture),
            new XAttribute(nameof(MinimapSetting.Center), Text(area.Center)),
            new XAttribute(nameof(MinimapSetting.Size), Text(area.Size))));
    }

    private static string Text(Vector3 vector) => FormattableString.Invariant($"{vector.X} {vector.Y} {vector.Z}");
}
