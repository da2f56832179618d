/*
 * Turns the elements of a part into placed, painted and weighted pieces. The static Read makes a
 * reader for one part and sends each child through the private Read, which adds plain shapes and
 * limbs to _pieces and hands Use and Repeat elements to their own methods. Those call back into
 * Read with a matrix and colours for what they hold, so nesting may go to any depth. Matrices
 * apply from left to right: a shape's own placement first, then that of its holder.
 */
using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>
/// Reads the shapes of a part. Colours may be stood in for: a used part says "main" where its user says what "main" is.
/// </summary>
/// <param name="plain">Leaves out the cut edges of boxes and plates.</param>
internal sealed class PartReader(ContentJob job, Palette palette, Skeleton skeleton, bool plain)
{
    private readonly List<Piece> _pieces = [];
    /// <summary>
    /// Brightness of the current step of a Repeat, which Toned applies to both colours of a piece.
    /// </summary>
    private float _tone = 1;

    /// <param name="dyes">Says which colours of the part to exchange for others; null for none.</param>
    public static List<Piece> Read(ContentJob job, Palette palette, Skeleton skeleton, Node part, Node? dyes = null, bool plain = false)
    {
        var reader = new PartReader(job, palette, skeleton, plain);
        var colors = new Colors(palette, dyes == null ? null : new Colors(palette, null, dyes), part);
        foreach (var shape in part.Children) reader.Read(shape, colors, Matrix4x4.Identity);
        return reader._pieces;
    }

    /// <summary>The blend shapes of a part, with those of the parts that it uses.</summary>
    public static IEnumerable<Node> Morphs(Node part, ContentJob job) => part.Children.SelectMany(child => child.Kind switch
    {
        "Morph" => [child],
        "Use" => Morphs(PartOf(child, job), job),
        _ => Enumerable.Empty<Node>(),
    });

    private void Read(Node node, Colors colors, Matrix4x4 around)
    {
        // Blend shapes have no triangles of their own; Morphs collects them.
        if (node.Kind == "Morph") return;
        if (node.Kind == "Use")
        {
            Use(node, colors, around);
            return;
        }
        if (node.Kind == "Repeat")
        {
            Repeat(node, colors, around);
            return;
        }
        // A limb takes only the scale of its holder, as its joints already say where it lies. For
        // the same reason the matrix around is left out when it is placed below.
        var limb = node.Kind == "Limb" ? new Limb(node, skeleton, ScaleOf(around)) : null;
        if (limb == null && !ShapeReader.Knows(node.Kind)) throw node.Error($"There is no shape {node.Kind}.");
        var shape = limb?.Shape ?? ShapeReader.Read(node, plain);
        var start = Toned(colors.Find(node, "color", "main"));
        var end = node.Has("to") ? Toned(colors.Find(node, "to", "main")) : start;
        // A shade of -0.3 leaves 0.7 of the end colour, also when "to" is missing and the end is
        // the start.
        end = end with { Color = end.Color * (1 + node.Number("shade", 0)) };
        var piece = new Piece(shape, start, end, node.Number("crease", 50)) { Shades = node.Flag("shades", true), Opens = node.Flag("opens") };
        // Refined before the copy, so that both sides have the same corners in the same order and
        // can share weights. The length is measured before any scaling.
        if (limb == null && node.Has("fine")) shape.Refine(node.Number("fine", 1));
        var placement = limb == null ? PlacementOf(node) : Matrix4x4.Identity;
        // Copied while still unplaced, because the other side gets a matrix of its own.
        var other = node.Flag("mirror") ? shape.Copy() : null;
        shape.Place(placement * (limb == null ? around : Matrix4x4.Identity));
        // Only after Place, since the weights depend on the distance between the final corners and
        // the bones.
        piece.Weights = limb?.Weights() ?? WeightsOf(node, shape);
        _pieces.Add(piece);
        if (other != null)
        {
            // The flip stands between the shape's own placement and its holder's, so the mirror is
            // the holder's middle plane and not the model's. Place turns the triangles round again
            // when the matrix mirrors.
            other.Place(placement * Matrix4x4.CreateScale(-1, 1, 1) * (limb == null ? around : Matrix4x4.Identity));
            _pieces.Add(new Piece(other, start, end, piece.Crease)
            {
                Shades = piece.Shades,
                Opens = piece.Opens,
                Weights = Array.ConvertAll(piece.Weights, OtherSide),
            });
        }
        node.Finish();
    }

    /// <summary>Puts in the shapes of a part that another file describes.</summary>
    private void Use(Node node, Colors colors, Matrix4x4 around)
    {
        var part = PartOf(node, job);
        var placement = PlacementOf(node) * around;
        var own = new Colors(palette, colors, node);
        foreach (var shape in part.Children) Read(shape, own, placement);
        own.Finish();
    }

    /// <summary>
    /// "Common#Boots" leads to Boots in Models/Parts/Common.parts.xml. There must be exactly one #,
    /// and the first part of that name wins.
    /// </summary>
    private static Node PartOf(Node use, ContentJob job)
    {
        var (path, name) = use.Text("part").Split('#') is [var one, var two] ? (one, two) : throw use.Error("part needs a file and a name: \"Common#Boots\".");
        var file = job.Use($"Models/Parts/{path}.parts.xml") ?? throw use.Error($"Models/Parts/{path}.parts.xml is missing.");
        return new Node(file, file.ReadXml()).Children.FirstOrDefault(part => part.Text("name") == name) ?? throw use.Error($"{path} has no part {name}.");
    }

    private Paint Toned(Paint paint) => paint with { Color = paint.Color * _tone };

    /// <summary>Sets the shapes inside in rows, each a little different: boards, stones, posts.</summary>
    private void Repeat(Node node, Colors colors, Matrix4x4 around)
    {
        // One number stands for all three axes, so a count of "3" makes 27 sets and "3 1 1" makes
        // three.
        var (count, step, vary) = (node.Vector("count", Vector3.One), node.Vector("step", Vector3.Zero), node.Vector("vary", Vector3.Zero));
        var (turn, climb, tone) = (node.Vector("turnBy", Vector3.Zero), node.Vector("climb", Vector3.Zero), node.Number("tone", 0));
        // A fixed seed gives the same spread in each run. Every step draws five numbers, even when
        // vary and tone are 0, so adding or reordering draws changes the look of all later steps.
        var dice = new Random(node.Count("seed", 1));
        var placement = PlacementOf(node) * around;
        node.Finish();
        for (var x = 0; x < count.X; x++)
        {
            for (var y = 0; y < count.Y; y++)
            {
                for (var z = 0; z < count.Z; z++)
                {
                    // Climb and turn grow with the sum of the three indexes: step (1, 0, 2) gets
                    // three times each.
                    var place = new Vector3(x, y, z) * step + climb * (x + y + z) + new Vector3(Spread(), Spread(), Spread()) * vary;
                    // The random turn about the upright axis grows with vary: a length of 0.1
                    // allows up to 4 either way.
                    var way = Rotation.FromEuler(turn * (x + y + z) + new Vector3(0, Spread() * vary.Length() * 40, 0));
                    _tone = 1 + Spread() * tone;
                    // Children makes new nodes each time, so every step reads its shapes afresh
                    // and Finish checks them anew.
                    foreach (var shape in node.Children) Read(shape, colors, Matrix4x4.CreateFromQuaternion(way) * Matrix4x4.CreateTranslation(place) * placement);
                }
            }
        }
        _tone = 1;

        // From -1 up to just below 1.
        float Spread() => dice.NextSingle() * 2 - 1;
    }

    /// <summary>
    /// Scales, then turns, then moves, so "at" is neither stretched nor turned by the element's own
    /// values. It counts from the joint if one is named, otherwise from the holder's origin.
    /// </summary>
    private Matrix4x4 PlacementOf(Node node)
    {
        var joint = node.Text("joint", "");
        var origin = joint == "" ? Vector3.Zero : BoneOf(node, joint).Position;
        return Matrix4x4.CreateScale(node.Vector("scale", Vector3.One))
            * Matrix4x4.CreateFromQuaternion(Rotation.FromEuler(node.Vector("turn", Vector3.Zero)))
            * Matrix4x4.CreateTranslation(origin + node.Vector("at", Vector3.Zero));
    }

    /// <summary>A limb lies where its joints are, and takes only this from the part that holds it.</summary>
    private static Vector3 ScaleOf(Matrix4x4 placement) => new(
        new Vector3(placement.M11, placement.M12, placement.M13).Length(),
        new Vector3(placement.M21, placement.M22, placement.M23).Length(),
        new Vector3(placement.M31, placement.M32, placement.M33).Length());

    /// <summary>
    /// One weight for each corner, in their order. The bones come from "bones", else "bone", else
    /// "joint", else Root; a single bone takes the full weight without measuring.
    /// </summary>
    private BoneWeight[] WeightsOf(Node node, Shape shape)
    {
        if (skeleton.Bones.Count == 0) return [];
        var names = node.Has("bones") ? node.List("bones") : [node.Text("bone", node.Text("joint", "Root"))];
        var bones = Array.ConvertAll(names, name => BoneOf(node, name));
        return [.. shape.Corners.Select(corner => bones.Length == 1
            ? Weighting.Of((bones[0].Index, 1))
            : Weighting.ByDistance(corner.Position, bones, skeleton))];
    }

    private Bone BoneOf(Node node, string name) => skeleton.Find(name) ?? throw node.Error($"The body has no bone {name}.");

    private BoneWeight OtherSide(BoneWeight weight) =>
        new(OtherSide(weight.Bone0), OtherSide(weight.Bone1), OtherSide(weight.Bone2), OtherSide(weight.Bone3), weight.Weights);

    /// <summary>
    /// LeftHand becomes RightHand and the reverse. A bone without a side, or whose counterpart the
    /// skeleton lacks, stays as it is.
    /// </summary>
    private byte OtherSide(byte bone)
    {
        var name = skeleton.Bones[bone].Name;
        var other = name.StartsWith("Left", StringComparison.Ordinal) ? "Right" + name[4..]
            : name.StartsWith("Right", StringComparison.Ordinal) ? "Left" + name[5..] : name;
        return (byte)(skeleton.Find(other)?.Index ?? bone);
    }
}
