/*
 * Compiles a model description into one mesh file for each part and a template with the renderers,
 * the bones and what the Add nodes bring. Compile reads the root and the skeleton first, has the
 * parts' meshes made side by side, and then walks the children in file order to put the template
 * together. A mesh comes from KeepMesh, which hands MakeMesh to the job; there pieces are read,
 * joined, simplified and turned into bytes. The internal ReadPieces gives the same kind of pieces
 * to a caller that wants no mesh.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using ContentCompiler.Templates;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>
/// Makes meshes of a described model, and the template that shows them on their skeleton. Parts that are put on and off become
/// templates of their own, "Models/Players/Kesso_Hair01".
/// </summary>
[ContentStep(".model.xml")]
internal sealed class ModelStep : FileStep
{
    private const int GroundLayer = 19;

    private readonly Module _game = Assembly.Load("Game").ManifestModule;

    public ModelStep() => RuntimeHelpers.RunModuleConstructor(_game.ModuleHandle);

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var root = new Node(source, source.ReadXml());
        var children = root.Children.ToList();
        var skeleton = ReadSkeleton(children, job);
        // A model with bones never counts as standing on the ground, whatever its attribute says.
        var ground = skeleton.Bones.Count == 0 && root.Flag("ground", true);
        var exact = root.Flag("exact");
        var separate = root.Flag("separate");
        var tile = root.Number("tile", 0);
        var material = root.Text("material", skeleton.Bones.Count > 0 ? "Models/Character" : "Models/Painted");
        var layer = root.Has("layer") ? new XAttribute("layer", root.Count("layer", 0)) : null;
        // Nothing lies below the ground that its shadow could fall on.
        var shadows = (int?)layer == GroundLayer ? new XAttribute("castsShadows", "false") : null;
        // Has to come before root.Finish, because it still reads "clips" and "controller" from the
        // root.
        var player = MakePlayer(root, skeleton);
        // Read by the maps of the scenes in which it stands.
        root.Text("steps", "");
        root.Finish();

        var name = Path.GetFileName(source.AssetPath);
        var template = new XElement("o", new XAttribute("name", name), player, skeleton.ToObjects());
        var onEachPart = children.FindAll(node => node.Kind == "Add" && node.Text("to", "") == "parts");
        // The index counts all children, not only parts, since KeepMesh looks the part up in a
        // fresh list of them: Skeleton, Part, Add, Part gives 1 and 3.
        var parts = children.Index().Where(node => node.Item.Kind == "Part").Select(part => (part.Index, Name: part.Item.Text("name")));
        // The queue holds the parts in file order, and the loop below meets the Part nodes in that
        // same order, so each Dequeue gets the element of its own node.
        var made = new Queue<XElement>(SideBySide.Make(parts, part => MakePart(part.Name, KeepMesh(root, part.Index, ground, exact, tile, job), job, skeleton, material)));
        foreach (var node in children.Except(onEachPart))
        {
            switch (node.Kind)
            {
                case "Skeleton": break;
                case "Part":
                    var part = made.Dequeue();
                    // The first element is the renderer. Adding null does nothing, and an
                    // attribute that already has a parent is copied, so one layer and one shadows
                    // attribute serve all parts.
                    part.Elements().First().Add(shadows);
                    // Content meant for all parts is copied for each one; that of other Add nodes
                    // is moved, as it has a single target.
                    part.Add(layer, onEachPart.SelectMany(added => added.CopyContent()));
                    if (separate) CompileAlone(part, source, job);
                    else template.Add(part);
                    break;
                case "Add":
                    // Finds only what the template holds by now: a part must stand above the Add
                    // that names it, and parts compiled alone are never found.
                    node.MoveContentTo(FindObject(template, node));
                    break;
                default: throw node.Error($"A model has no {node.Kind}.");
            }
        }
        TemplateStep.Compile(template, source, job);
    }

    private static void CompileAlone(XElement part, SourceFile source, ContentJob job)
    {
        // The same path that MakePart gives the mesh, so the two differ only by extension. The
        // part keeps its short name inside an outer object named after the whole path's last
        // piece.
        var path = $"{source.AssetPath}_{part.Attribute("name")!.Value}";
        TemplateStep.Compile(new XElement("o", new XAttribute("name", Path.GetFileName(path)), part), source, job, path);
    }

    /// <summary>What moves the bones: a controller's states, or single clips that lie in the model's own folder.</summary>
    private static XElement? MakePlayer(Node root, Skeleton skeleton)
    {
        if (skeleton.Bones.Count == 0) return null;
        if (root.Has("clips"))
            return new XElement(nameof(ClipPlayer), new XAttribute("clips", string.Join(", ", root.List("clips").Select(clip => $"@{root.File.AssetPath}/{clip}"))));
        var animator = new XElement(nameof(Animator), new XAttribute("bodySize", skeleton.Size.ToString("0.####", CultureInfo.InvariantCulture)));
        if (root.Text("controller", "") is { Length: > 0 } controller) animator.SetAttributeValue("controller", "@" + controller);
        return animator;
    }

    /// <summary>A part may be "like" another one in other colours; it has that one's shapes then, and its own over them.</summary>
    private static Node FindPart(Node node, List<Node> children)
    {
        // Goes one step only: if the part found is itself "like" a third, that one's shapes are
        // not brought in.
        var like = node.Text("like", "");
        if (like == "") return node;
        return children.Find(other => other.Kind == "Part" && other.Text("name") == like) ?? throw node.Error($"There is no part {like}.");
    }

    private static byte[] KeepMesh(Node root, int part, bool ground, bool exact, float tile, ContentJob job)
    {
        // Read anew for each part, since nodes note what was read of them and many parts are made side by side.
        var children = root.Children.ToList();
        var node = children[part];
        var shapes = FindPart(node, children);
        // Tells the job what the mesh is made from. Whatever else MakeMesh is given from the model
        // must be added here too, or two different meshes would share one description.
        var description = string.Join('\n', [ground, exact, tile, node.Markup, shapes.Markup, .. children.Where(child => child.Kind == "Skeleton").Select(child => child.Markup)]);
        return job.Keep(description, work => MakeMesh(node, shapes, ReadSkeleton(children, work), ground, exact, tile, work));
    }

    private static byte[] MakeMesh(Node node, Node shapes, Skeleton skeleton, bool ground, bool exact, float tile, ContentJob job)
    {
        var palette = Palette.Read(job);
        var reach = node.Number("reach", 0.35f);
        // Both readings cover the same shapes; the plain one serves the ground tile and is what
        // the simplifier gets beside the real mesh.
        var pieces = ReadPieces(node, shapes, job, palette, skeleton);
        var plain = ReadPieces(node, shapes, job, palette, skeleton, plain: true);
        var mesh = Make(pieces);
        if (tile > 0) GroundTile.Describe(mesh, tile, plain, reach);
        // The count is checked first because Max throws on an empty list.
        if (!exact && pieces.Count > 0) Simplifier.Simplify(mesh, Make(plain), pieces.Max(piece => piece.Shape.Cut));
        // Comes after the last reading of the node: its name, for one, is read only inside Make.
        node.Finish();
        return MeshLoader.Write(mesh);

        // Morphs are read against the finished mesh, so they come after it. With bones, a
        // half-size of 1 becomes 1 * 1.4 + 0.3 = 1.7 on that axis.
        Mesh Make(List<Piece> pieces)
        {
            var made = new MeshMaker(skeleton).Make(node.Text("name"), pieces, reach, ground);
            made.BlendShapes = [.. PartReader.Morphs(shapes, job).Select(morph => Morph.Read(morph, made, skeleton))];
            // A body in motion reaches further than the resting one.
            if (skeleton.Bones.Count > 0) made.Bounds = new Bounds(made.Bounds.Center, made.Bounds.Extents * 1.4f + new Vector3(0.3f));
            return made;
        }
    }

    private static XElement MakePart(string name, byte[] mesh, ContentJob job, Skeleton skeleton, string material)
    {
        // The job's first source is taken to be the model itself; its path and the part's name
        // give the mesh's path.
        var path = $"{job.Sources[0].AssetPath}_{name}";
        job.Write(path + MeshLoader.Extension, mesh);
        return new XElement("o", new XAttribute("name", name),
            new XElement(
                skeleton.Bones.Count > 0 ? nameof(SkinnedMeshRenderer) : nameof(MeshRenderer),
                new XAttribute("mesh", "@" + path), new XAttribute("materials", "@" + material)));
    }

    private static Skeleton ReadSkeleton(List<Node> children, ContentJob job) =>
        children.Find(node => node.Kind == "Skeleton") is { } described ? Skeleton.Read(described, job) : Skeleton.None;

    /// <summary>The shapes of some of a model's parts, for a picture of it.</summary>
    internal static (Skeleton Skeleton, List<Piece> Pieces) ReadPieces(SourceFile source, IReadOnlyCollection<string> parts, ContentJob job)
    {
        var children = new Node(source, source.ReadXml()).Children.ToList();
        var skeleton = ReadSkeleton(children, job);
        var palette = Palette.Read(job);
        var pieces = new List<Piece>();
        // An empty list of names means all parts; the pieces come in file order, not in the order
        // of the names.
        foreach (var node in children)
            if (node.Kind == "Part" && (parts.Count == 0 || parts.Contains(node.Text("name"))))
                pieces.AddRange(ReadPieces(node, FindPart(node, children), job, palette, skeleton));
        return (skeleton, pieces);
    }

    private static List<Piece> ReadPieces(Node node, Node shapes, ContentJob job, Palette palette, Skeleton skeleton, bool plain = false)
    {
        // For a part that is "like" another, the other's shapes are read with this node as their
        // user, then the node's own are appended. Both nodes must come from one list of children,
        // or a plain part would not be recognised as its own source and would be read twice.
        var pieces = PartReader.Read(job, palette, skeleton, shapes, shapes == node ? null : node, plain);
        if (shapes != node) pieces.AddRange(PartReader.Read(job, palette, skeleton, node, plain: plain));
        return pieces;
    }

    private static XElement FindObject(XElement template, Node node)
    {
        var to = node.Text("to", "");
        if (to == "") return template;
        // The first match in document order wins, so the skeleton's objects come before parts. The
        // template's own root is not searched; leaving out "to" reaches it.
        return template.Descendants("o").FirstOrDefault(child => child.Attribute("name")!.Value == to) ?? throw node.Error($"The model has no object {to}.");
    }
}
