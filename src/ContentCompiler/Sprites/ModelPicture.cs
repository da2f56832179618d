/*
 * Renders a model as a small lit picture inside a sprite. Read loads the model's pieces, drops the
 * unwanted ones, builds a mesh and has Add store its triangles in _corners, already cut, turned
 * and lit. DrawOnto later scales them to the box with Fit, fills them into a finer raster and
 * averages that down onto the canvas. Three corners in a row in _corners make one triangle, and
 * both methods rely on that order.
 */
using System.Numerics;
using System.Xml.Linq;
using ContentCompiler.Models;
using Engine;
using Maths;

namespace ContentCompiler.Sprites;

/// <summary>
/// A small picture of a model of the world, so that things look the same in a bag as in the hand. "of" names the model, "parts" some of
/// its parts, "at" the box to fill; "turn" turns it, "above" and "below" cut it off at a height, "without" leaves out what follows some
/// bones, bare="false" all skin, "grow" makes thin things thicker, and "zoom" and "move" correct the fit.
/// </summary>
internal sealed class ModelPicture : IDrawn
{
    /// <summary>Samples along each side of a pixel.</summary>
    private const int Samples = 3;

    /// <summary>
    /// Points towards the light in the turned model's space: above, in front, and to the left in
    /// the picture, since Fit mirrors X.
    /// </summary>
    private static readonly Vector3 s_light = Vector3.Normalize(new Vector3(0.55f, 0.8f, 0.75f));

    /// <summary>
    /// Colours here are final, light included; only the places still have to be fitted.
    /// </summary>
    private readonly List<(Vector3 Place, Vector3 Color)> _corners = [];
    private Vector4 _box;
    private float _zoom;
    private Vector2 _move;

    public static ModelPicture Read(ShapeReader reader, XElement element, ContentJob job)
    {
        var path = $"Models/{reader.Text(element, "of")}.model.xml";
        var source = job.Use(path) ?? throw reader.Wrong(element, $"{path} is missing.");
        var parts = element.Attribute("parts")?.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) ?? [];
        var (skeleton, pieces) = ModelStep.ReadPieces(source, parts, job);
        // Bones are parted by a comma and a space, while parts may use either. The query is lazy:
        // names are looked up, and an unknown one reported, only when RemoveAll below runs it.
        var without = element.Attribute("without")?.Value.Split(", ").Select(bone => skeleton.Find(bone)?.Index ?? throw reader.Wrong(element, $"The model has no bone {bone}."));
        if (without != null) pieces.RemoveAll(piece => Follows(piece, [.. without]));
        // Only the paint at index 0 decides whether a piece counts as skin.
        if (element.Attribute("bare")?.Value == "false") pieces.RemoveAll(piece => piece.PaintAt(0).Skin > 0);
        // Checked after both removals, since they may have left nothing to build a mesh from.
        if (pieces.Count == 0) throw reader.Wrong(element, "There is nothing to see of this model.");

        var box = reader.Numbers(element, "at", 4);
        var move = element.Attribute("move") is null ? [0, 0] : reader.Numbers(element, "move", 2);
        var turn = element.Attribute("turn") is null ? [0, 25, 0] : reader.Numbers(element, "turn", 3);
        var picture = new ModelPicture { _box = new Vector4(box[0], box[1], box[2], box[3]), _zoom = reader.Number(element, "zoom", 1), _move = new Vector2(move[0], move[1]) };
        var palette = Palette.Read(job);
        // The default heights are the ends of the float range, so without above and below nothing
        // is cut off.
        picture.Add(
            new MeshMaker(skeleton).Make("Picture", pieces, reach: 0, ground: false),
            Rotation.FromEuler(turn[0], turn[1], turn[2]),
            new Slice(reader.Number(element, "above", float.MinValue), reader.Number(element, "below", float.MaxValue)),
            reader.Number(element, "grow", 0),
            ColorOf("skin", "peach"), ColorOf("hair", "chestnut"));
        return picture;

        Vector3 ColorOf(string what, string otherwise)
        {
            var name = element.Attribute(what)?.Value ?? otherwise;
            return palette.Find(name)?.Color ?? throw reader.Wrong(element, $"The palette has no colour {name}.");
        }
    }

    public void DrawOnto(Vector4[] canvas, int width, int height, float density, Vector2 origin)
    {
        var raster = new Raster(width * Samples, height * Samples);
        // Samples stand for pixels here, so the density grows by the same factor as the raster.
        var places = Fit(density * Samples, origin);
        for (var i = 0; i < _corners.Count; i += 3)
            raster.Fill((places[i], _corners[i].Color), (places[i + 1], _corners[i + 1].Color), (places[i + 2], _corners[i + 2].Color));
        for (var i = 0; i < canvas.Length; i++)
        {
            var color = raster.Average(i % width, i / width, Samples);
            // Lays the picture over what is there; the averaged colour is added unscaled, so it
            // must already be multiplied by its opacity, as the canvas is.
            canvas[i] = canvas[i] * (1 - color.W) + color;
        }
    }

    /// <summary>
    /// A piece goes only if the first bone of all its weights is among those named; bones further
    /// down the skeleton must be named too. The length test keeps pieces without weights, for which
    /// TrueForAll would be true.
    /// </summary>
    private static bool Follows(Piece piece, HashSet<int> bones) =>
        piece.Weights.Length > 0 && Array.TrueForAll(piece.Weights, weight => bones.Contains(weight.Bone0));

    private void Add(Mesh mesh, Quaternion turn, Slice slice, float grow, Vector3 skin, Vector3 hair)
    {
        foreach (var triangle in mesh.Triangles[0].Chunk(3))
        {
            // Growing comes first, then the cut, then the turn, so above and below are heights on
            // the unturned model. The normal is turned before lighting, so the light stays put
            // however the model is turned.
            foreach (var (place, color) in slice.Of(Array.ConvertAll(triangle, Corner))) _corners.Add((Vector3.Transform(place, turn), color));
        }

        (Vector3, Vector3) Corner(int corner) =>
            (mesh.Vertices[corner] + mesh.Normals[corner] * grow, Light(mesh.Colors[corner], Vector3.Transform(mesh.Normals[corner], turn), skin, hair));
    }

    private static Vector3 Light(uint packed, Vector3 normal, Vector3 skin, Vector3 hair)
    {
        // Red lies in the lowest byte, then green and blue; the top byte tells how the colour is
        // used.
        var color = new Vector3(packed & 255, packed >> 8 & 255, packed >> 16 & 255) / 255;
        var covers = (packed >> 24) / 255f;
        // Up to 0.6 the colour is tinted with hair, up to 0.9 with skin, and above that it stays
        // as it is: a top byte of 128 takes hair, 200 skin.
        if (covers <= 0.9f) color *= covers > 0.6f ? skin : hair;
        // Amounts to (255 - top byte) / 20: 255 gives no shine, 245 gives 0.5 and 235 gives 1.
        var shine = covers > 0.9f ? (1 - covers) * 12.75f : 0;
        var sky = Vector3.Lerp(new Vector3(0.5f, 0.45f, 0.58f), new Vector3(0.7f, 0.72f, 0.8f), normal.Y * 0.5f + 0.5f);
        var lit = sky + new Vector3(0.5f, 0.46f, 0.38f) * MathF.Max(0, Vector3.Dot(normal, s_light));
        // Shine sets a least brightness, so a shining part stays bright even when it faces away
        // from the light.
        return Vector3.Clamp(color * Vector3.Max(lit, new Vector3(shine * 1.15f)), Vector3.Zero, Vector3.One);
    }

    /// <summary>Places in samples; the third number grows towards the eye, which looks at the model's front.</summary>
    private Vector3[] Fit(float samples, Vector2 origin)
    {
        // Measured on the corners left after cutting and turning, so what was cut off does not
        // shrink the picture.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (place, _) in _corners)
        {
            // Y is negated because rows count downwards, X because the model is seen from its
            // front.
            var flat = new Vector2(-place.X, -place.Y);
            (min, max) = (Vector2.Min(min, flat), Vector2.Max(max, flat));
        }
        var size = max - min;
        // The tighter side decides, which keeps the proportions: a model 0.5 wide and 2 high in a
        // box of 32 by 32 gets min(64, 16) = 16. Zoom comes afterwards, so above 1 it may reach
        // past the box.
        var scale = MathF.Min(_box.Z / size.X, _box.W / size.Y) * _zoom;
        // Move is added in the sprite's units and is therefore not affected by zoom.
        var middle = new Vector2(_box.X + _box.Z / 2, _box.Y + _box.W / 2) + _move - origin;
        var center = (min + max) / 2;
        return [.. _corners.Select(corner => new Vector3(
            ((-corner.Place.X - center.X) * scale + middle.X) * samples, ((-corner.Place.Y - center.Y) * scale + middle.Y) * samples, corner.Place.Z))];
    }
}
