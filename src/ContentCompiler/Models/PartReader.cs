using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>
/// Reads the shapes of a part. Colours may be stood in for: a used part says "main" where its user says what "main" is.
/// </summary>
internal sealed class PartReader(ContentJob job, Palette palette, Skeleton skeleton)
{
    private readonly List<Piece> _pieces = [];

    public static List<Piece> Read(ContentJob job, Palette palette, Skeleton skeleton, IEnumerable<Node> shapes, Node colors)
    {
        var reader = new PartReader(job, palette, skeleton);
        foreach (var shape in shapes) reader.Read(shape, new Colors(palette, null, colors), Matrix4x4.Identity);
        return reader._pieces;
    }

    private void Read(Node node, Colors colors, Matrix4x4 around)
    {
        if (node.Kind == "Use")
        {
            Use(node, colors, around);
            return;
        }
        var limb = node.Kind == "Limb" ? new Limb(node, skeleton) : null;
        if (limb == null && !ShapeReader.Knows(node.Kind)) throw node.Error($"There is no shape {node.Kind}.");
        var shape = limb?.Shape ?? ShapeReader.Read(node);
        var from = colors.Find(node, "color", "main");
        var to = node.Has("to") ? colors.Find(node, "to", "main") : from;
        var shade = node.Number("shade", 0);
        if (shade != 0) to = to with { Color = to.Color * (1 + shade) };
        var piece = new Piece(shape, from, to, node.Number("crease", 50)) { Shades = node.Flag("shades", true) };
        if (limb == null) Place(shape, PlacementOf(node) * around);
        piece.Weights = limb?.Weights() ?? WeightsOf(node, shape);
        _pieces.Add(piece);
        if (node.Flag("mirror")) _pieces.Add(Mirror(piece, from, to));
        node.Finish();
    }

    /// <summary>Puts in the shapes of a part that another file describes.</summary>
    private void Use(Node node, Colors colors, Matrix4x4 around)
    {
        var (path, name) = node.Text("part").Split('#') is [var one, var two] ? (one, two) : throw node.Error("part needs a file and a name: \"Common#Boots\".");
        var file = job.Use($"Models/Parts/{path}.parts.xml") ?? throw node.Error($"Models/Parts/{path}.parts.xml is missing.");
        var part = new Node(file, file.ReadXml()).Children.FirstOrDefault(part => part.Text("name") == name)
            ?? throw node.Error($"{path} has no part {name}.");
        var placement = PlacementOf(node) * around;
        var own = new Colors(palette, colors, node);
        foreach (var shape in part.Children) Read(shape, own, placement);
        own.Finish();
    }

    private Matrix4x4 PlacementOf(Node node)
    {
        var joint = node.Text("joint", "");
        var origin = joint == "" ? Vector3.Zero : BoneOf(node, joint).Position;
        return Matrix4x4.CreateScale(node.Vector("scale", Vector3.One))
            * Matrix4x4.CreateFromQuaternion(Rotation.FromEuler(node.Vector("turn", Vector3.Zero)))
            * Matrix4x4.CreateTranslation(origin + node.Vector("at", Vector3.Zero));
    }

    private static void Place(Shape shape, Matrix4x4 placement)
    {
        for (var i = 0; i < shape.Corners.Count; i++)
            shape.Corners[i] = shape.Corners[i] with { Position = Vector3.Transform(shape.Corners[i].Position, placement) };
        if (placement.GetDeterminant() < 0) shape.Flip();
    }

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

    private Piece Mirror(Piece piece, Paint from, Paint to)
    {
        var shape = new Shape();
        shape.Corners.AddRange(piece.Shape.Corners.Select(corner => corner with { Position = corner.Position * new Vector3(-1, 1, 1) }));
        shape.Triangles.AddRange(piece.Shape.Triangles);
        shape.Flip();
        return new Piece(shape, from, to, piece.Crease)
        {
            Shades = piece.Shades,
            Weights = Array.ConvertAll(piece.Weights, weight => new BoneWeight(
                OtherSide(weight.Bone0), OtherSide(weight.Bone1), OtherSide(weight.Bone2), OtherSide(weight.Bone3), weight.Weights)),
        };
    }

    private byte OtherSide(byte bone)
    {
        var name = skeleton.Bones[bone].Name;
        var other = name.StartsWith("Left", StringComparison.Ordinal) ? "Right" + name[4..]
            : name.StartsWith("Right", StringComparison.Ordinal) ? "Left" + name[5..] : name;
        return (byte)(skeleton.Find(other)?.Index ?? bone);
    }
}
