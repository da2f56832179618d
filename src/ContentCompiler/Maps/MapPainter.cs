/*
 * Turns a scene's models and lamps into a square JPEG seen from above. Paint draws the models into
 * one raster of 2048 by 2048 samples, which holds a colour and a height for each; shadows,
 * lamplight and ink then multiply those colours, and Encode averages blocks of samples into
 * pixels. The raster gathers all of this, so a painter serves for one call of Paint.
 */
using System.Numerics;
using ContentCompiler.Sprites;
using Engine;
using StbImageWriteSharp;

namespace ContentCompiler.Maps;

/// <summary>
/// Paints scenery from straight above, north at the top. All maps share one evening light from the upper left; shadows and inked edges
/// tell what stands higher.
/// </summary>
internal sealed class MapPainter(MapArea area)
{
    private const int Pixels = 1024, Samples = 2, Side = Pixels * Samples, Quality = 92;

    /// <summary>How much a shadow's edge sinks for each unit of ground.</summary>
    private const float ShadowSlope = 2.2f;

    /// <summary>A drop of so many units is inked in full.</summary>
    private const float Step = 0.7f;

    private static readonly Vector3 s_sun = Vector3.Normalize(new Vector3(-0.6f, 0.75f, 0.6f));
    private static readonly Vector3 s_sunlight = new(0.62f, 0.52f, 0.38f), s_skylight = new(0.4f, 0.42f, 0.55f);
    private static readonly Vector3 s_shadow = new(0.6f, 0.6f, 0.76f), s_ink = new(0.3f, 0.27f, 0.4f), s_night = new(0.067f, 0.11f, 0.196f);

    private readonly Raster _raster = new(Side, Side);
    /// <summary>
    /// Both axes share the scale of the longer side: an area of 80 by 40 units gets 25.6 samples a
    /// unit, and its short side spans 1024 of the 2048 samples.
    /// </summary>
    private readonly float _samplesAUnit = Side / area.Side;
    private (Vector3 At, Vector3 Color)[] _corners = [];

    /// <summary>The picture as a JPEG file.</summary>
    public byte[] Paint(Scenery scenery, ContentJob job)
    {
        foreach (var (mesh, places) in scenery.MakeModels(job))
            foreach (var place in places) Draw(mesh, place);
        // Drawing must be done by now, since shadows and ink compare finished heights. The three
        // passes only multiply colours, so their order among themselves does not matter.
        CastShadows();
        foreach (var (place, color, range) in scenery.Lamps) Shine(ToSample(place), color, range * _samplesAUnit * 0.6f);
        InkEdges();
        return Encode();
    }

    /// <summary>
    /// Z grows to the north but rows grow downwards, hence the turned subtraction. The height goes
    /// along as the third number, for the raster's depths.
    /// </summary>
    private Vector3 ToSample(Vector3 place) =>
        new((place.X - area.Center.X) * _samplesAUnit + Side / 2f, (area.Center.Z - place.Z) * _samplesAUnit + Side / 2f, place.Y);

    private void Draw(Mesh mesh, Matrix4x4 place)
    {
        // The buffer is shared by all meshes and only grows; triangles index their own mesh's
        // vertices, so leftovers of a larger one are not drawn.
        if (_corners.Length < mesh.Vertices.Length) _corners = new (Vector3, Vector3)[mesh.Vertices.Length];
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var packed = mesh.Colors[i];
            var color = new Vector3(packed & 255, packed >> 8 & 255, packed >> 16 & 255) / 255;
            var sun = MathF.Max(0, Vector3.Dot(Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], place)), s_sun));
            _corners[i] = (ToSample(Vector3.Transform(mesh.Vertices[i], place)), color * (s_skylight + s_sunlight * sun));
        }
        var triangles = mesh.Triangles[0];
        for (var i = 0; i < triangles.Length; i += 3) _raster.Fill(_corners[triangles[i]], _corners[triangles[i + 1]], _corners[triangles[i + 2]]);
    }

    /// <summary>Each sample hands the height below which it is dark on to its neighbour at the lower right.</summary>
    private void CastShadows()
    {
        // A step goes one sample right and one down, √2 samples of ground. At 32 samples a unit a
        // shadow sinks 2.2 * 1.414 / 32 = 0.097 a step, so a wall 2.2 high darkens one unit of
        // flat ground.
        var sinking = ShadowSlope * MathF.Sqrt(2) / _samplesAUnit;
        var (above, row) = (new float[Side + 1], new float[Side + 1]);
        Array.Fill(above, float.MinValue);
        // Entry x + 1 belongs to sample x, so above[x] is the upper left neighbour. Entry 0 lies
        // outside the picture and casts nothing; both rows need it, because they swap.
        row[0] = float.MinValue;
        for (var y = 0; y < Side; y++, (above, row) = (row, above))
            for (var x = 0; x < Side; x++)
            {
                var (height, dark) = (_raster.Depths[y * Side + x], above[x] - sinking);
                row[x + 1] = MathF.Max(height, dark);
                if (dark > height) Tint(y * Side + x, s_shadow, (dark - height) * 3);
            }
    }

    private void Shine(Vector3 lamp, Vector3 color, float radius)
    {
        for (var y = Math.Max(0, (int)(lamp.Y - radius)); y < Math.Min(Side, lamp.Y + radius); y++)
            for (var x = Math.Max(0, (int)(lamp.X - radius)); x < Math.Min(Side, lamp.X + radius); x++)
            {
                // Squaring makes the light fade softly: halfway out, near is 0.5 and the share
                // 0.25.
                var near = 1 - new Vector2(x - lamp.X, y - lamp.Y).Length() / radius;
                if (near > 0) Tint(y * Side + x, Vector3.One + color * 0.9f, near * near);
            }
    }

    /// <summary>The line lies at the foot of what rises, so that thin things keep their colour.</summary>
    private void InkEdges()
    {
        const int Width = 2;
        var heights = _raster.Depths;
        for (var y = Width; y < Side - Width; y++)
            for (var i = y * Side + Width; i < (y + 1) * Side - Width; i++)
            {
                var highest = MathF.Max(MathF.Max(heights[i - Width], heights[i + Width]), MathF.Max(heights[i - Width * Side], heights[i + Width * Side]));
                // The share starts at 0 for a drop of 0.175, is 0.45 at 0.7 and stops at 0.6 from
                // 0.875 on.
                if (highest - heights[i] > Step / 4) Tint(i, s_ink, (highest - heights[i]) / Step * 0.6f - 0.15f, most: 0.6f);
            }
    }

    private void Tint(int sample, Vector3 color, float share, float most = 1) =>
        _raster.Colors[sample] *= new Vector4(Vector3.Lerp(Vector3.One, color, MathF.Min(share, most)), 1);

    private byte[] Encode()
    {
        var bytes = new byte[Pixels * Pixels * 3];
        for (var i = 0; i < Pixels * Pixels; i++)
        {
            var drawn = _raster.Average(i % Pixels, i / Pixels, Samples);
            // W tells how much of the pixel is covered, and night fills the rest. Lamps can push
            // colours above 1, which would overflow a byte without the clamp.
            var color = Vector3.Clamp(drawn.AsVector3() + s_night * (1 - drawn.W), Vector3.Zero, Vector3.One) * 255;
            (bytes[i * 3], bytes[i * 3 + 1], bytes[i * 3 + 2]) = ((byte)color.X, (byte)color.Y, (byte)color.Z);
        }
        using var file = new MemoryStream();
        new ImageWriter().WriteJpg(bytes, Pixels, Pixels, ColorComponents.RedGreenBlue, file, Quality);
        return file.ToArray();
    }
}
