using System.Numerics;
using ContentCompiler.Levels;
using ContentCompiler.Sprites;
using Engine;
using StbImageWriteSharp;
using TBL.PathInfoTable;

namespace ContentCompiler.Maps;

/// <summary>
/// Paints from above what feet walk on, in the colours by which the game finds the sound of a step. The picture is stretched over the
/// whole area, which need not be a square.
/// </summary>
internal sealed class GroundPainter(MapArea area)
{
    private const int Side = 256;

    private readonly Raster _raster = new(Side, Side);

    /// <summary>The picture as a PNG file, which keeps the colours as they are.</summary>
    public byte[] Paint(Scenery scenery, ContentJob job)
    {
        var rows = new LevelRows(FootstepPath.Sheet_, job);
        foreach (var (model, mesh, places) in scenery.MakeGround(job))
        {
            var color = FindColor(rows, model.Text("steps")) ?? throw model.Error($"No row of {rows.Name} has the sound {model.Text("steps")}.");
            foreach (var place in places) Draw(mesh, place, color);
        }
        return Encode();
    }

    private static Vector3? FindColor(LevelRows rows, string sound)
    {
        foreach (var id in rows.Ids)
            if (rows.Cell(id, nameof(FootstepPath.FootStepSoundPath)).Split('|').Any(path => Path.GetFileName(path) == sound))
                return ToVector(Convert.ToInt32(rows.Cell(id, nameof(FootstepPath.GroundColor)), 16));
        return null;
    }

    private static Vector3 ToVector(int color) => new(color >> 16, color >> 8 & 255, color & 255);

    private void Draw(Mesh mesh, Matrix4x4 place, Vector3 color)
    {
        var corners = Array.ConvertAll(mesh.Vertices, corner => (ToPixel(Vector3.Transform(corner, place)), color));
        var triangles = mesh.Triangles[0];
        for (var i = 0; i < triangles.Length; i += 3) _raster.Fill(corners[triangles[i]], corners[triangles[i + 1]], corners[triangles[i + 2]]);
    }

    private Vector3 ToPixel(Vector3 place) =>
        new((place.X - area.Center.X) / area.Size.X * Side + Side / 2f, (area.Center.Z - place.Z) / area.Size.Z * Side + Side / 2f, place.Y);

    private byte[] Encode()
    {
        var bytes = new byte[Side * Side * 3];
        for (var i = 0; i < Side * Side; i++)
        {
            var color = ColorOf(i);
            for (var part = 0; part < 3; part++) bytes[i * 3 + part] = (byte)MathF.Round(color[part]);
        }
        using var file = new MemoryStream();
        new ImageWriter().WritePng(bytes, Side, Side, ColorComponents.RedGreenBlue, file);
        return file.ToArray();
    }

    /// <summary>The gap between two planks sounds as they do.</summary>
    private Vector4 ColorOf(int pixel)
    {
        foreach (var neighbour in (int[])[0, -1, 1, -Side, Side])
            if (_raster.Colors.ElementAtOrDefault(pixel + neighbour) is { W: > 0 } color) return color;
        return Vector4.Zero;
    }
}
