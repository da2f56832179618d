/*
 * Turns a description of joints into bones at rest, and these into the nested scene elements that
 * stand for them. Read works in two passes: it first stretches and places the joints, then turns
 * each bone, since a bone may point at a joint described after it. Positions and rotations are
 * held in the space of the whole body, and ToObjects makes them relative to the parent. Both rely
 * on parents coming before their children, which Read checks as it goes through the descriptions.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>
/// The joints of a kind of body, described once; bodies of other proportions stretch its regions. In descriptions the bones go
/// without the prefix that their objects carry.
/// </summary>
internal sealed class Skeleton
{
    private readonly Dictionary<string, Bone> _byName = [];
    private readonly string _prefix;
    private readonly List<Node> _markers;

    private Skeleton(IReadOnlyList<Bone> bones, string prefix, List<Node> markers)
    {
        _markers = markers;
        _prefix = prefix;
        Bones = bones;
        foreach (var bone in bones) _byName.Add(bone.Name, bone);
    }

    public IReadOnlyList<Bone> Bones { get; }

    /// <summary>How large clips must move this body, beside the one that they are made on.</summary>
    public float Size { get; private init; } = 1;

    /// <summary>A body without joints.</summary>
    public static Skeleton None { get; } = new([], "", []);

    /// <summary>The name of the object that stands for a bone in the scene.</summary>
    public string ObjectName(string bone) => _prefix == "" ? bone : bone == "Root" ? _prefix : $"{_prefix} {bone}";

    public Bone? Find(string name) => _byName.GetValueOrDefault(name);

    /// <summary>Reads the skeleton that an element names, stretched as its other attributes say.</summary>
    public static Skeleton Read(Node node, ContentJob job)
    {
        var path = $"Models/Skeletons/{node.Text("from")}.skeleton.xml";
        var file = job.Use(path) ?? throw node.Error($"{path} is missing.");
        var root = new Node(file, file.ReadXml());
        var markers = root.Children.Where(child => child.Kind == "Marker").ToList();
        var described = root.Children.Where(child => child.Kind == "Bone").ToList();
        // Each region that bones mention is read as an attribute of the same name on the asking
        // element; one that is not given keeps its described proportions, a factor of one.
        var regions = described.Select(bone => bone.Text("region", "")).Where(region => region != "").Distinct()
            .ToDictionary(region => region, region => node.Vector(region, Vector3.One));
        node.Finish();

        var resting = new Dictionary<string, Vector3>();
        var joints = new List<(string Name, string Parent, Vector3 Position, string? Toward, Vector3 Front)>();
        foreach (var bone in described)
        {
            var (name, parent) = (bone.Text("name"), bone.Text("parent", ""));
            var at = bone.Vector("at", Vector3.Zero);
            resting.Add(name, at);
            if (parent != "" && !resting.ContainsKey(parent)) throw bone.Error($"{parent} is not described before {name}.");
            // Only the step from the parent is stretched, then added to where the parent ended up.
            // A joint at height 1.5 under one at 1 has a step of 0.5; with a factor of 1.2 that is
            // 0.6, so a parent moved to 1.1 puts it at 1.7.
            var offset = parent == "" ? at : at - resting[parent];
            var region = bone.Text("region", "");
            if (region != "") offset *= regions[region];
            var place = parent == "" ? offset : joints.Find(joint => joint.Name == parent).Position + offset;
            joints.Add((name, parent, place, bone.Text("toward", ""), bone.Vector("front", Vector3.UnitZ)));
            bone.Finish();
        }

        var bones = new List<Bone>();
        foreach (var joint in joints)
        {
            var parent = bones.Find(bone => bone.Name == joint.Parent);
            // A name that matches no joint gives a default tuple with a null Name, and the bone
            // then points straight up.
            var toward = joints.Find(other => other.Name == joint.Toward);
            var along = toward.Name == null ? Vector3.UnitY : toward.Position - joint.Position;
            var rotation = joint.Toward == "-" ? Quaternion.Identity : AxesOf(along, joint.Front);
            bones.Add(new Bone(joint.Name, bones.Count, parent, joint.Position, rotation));
        }
        var height = bones.Find(bone => bone.Name == "Pelvis")?.Position.Y ?? 1;
        // Stretched height over described height: a pelvis described at 0.9 that ends at 1.08
        // gives 1.2.
        return new Skeleton(bones, root.Text("prefix", ""), markers) { Size = resting.TryGetValue("Pelvis", out var pelvis) ? height / pelvis.Y : 1 };
    }

    /// <summary>The trees of objects that stand for the bones, with markers on them, or beside them where these are not to move with the body.</summary>
    public IEnumerable<XElement> ToObjects()
    {
        var objects = new Dictionary<Bone, XElement>();
        foreach (var bone in Bones)
        {
            // Undoing the parent's rotation brings place and rotation into its space. The product
            // applies the right-hand rotation first, so the inverse must stand on the left.
            var turn = bone.Parent == null ? Quaternion.Identity : Quaternion.Inverse(bone.Parent.Rotation);
            var place = Vector3.Transform(bone.Position - (bone.Parent?.Position ?? Vector3.Zero), turn);
            objects.Add(bone, ObjectAt(ObjectName(bone.Name), place, (turn * bone.Rotation).ToEuler()));
            // The element itself is attached, not a copy, so children and markers added to it
            // later still appear in the tree.
            if (bone.Parent != null) objects[bone.Parent].Add(objects[bone]);
        }
        var still = new List<XElement>();
        foreach (var marker in _markers)
        {
            var bone = Find(marker.Text("bone")) ?? throw marker.Error($"There is no bone {marker.Text("bone")}.");
            var (name, at) = (marker.Text("name"), marker.Vector("at", Vector3.Zero));
            XElement placed;
            if (marker.Flag("moves", true))
            {
                // Markers stand upright, however their bone lies.
                var turn = Quaternion.Inverse(bone.Rotation);
                // The offset is given along the body's axes, so it is turned back into those of
                // the bone.
                objects[bone].Add(placed = ObjectAt(name, Vector3.Transform(at, turn), turn.ToEuler()));
            }
            else
            {
                still.Add(placed = ObjectAt(name, bone.Position + at, Vector3.Zero));
            }
            marker.MoveContentTo(placed);
        }
        // Only roots are returned, as the other bones already hang below them.
        return Bones.Where(bone => bone.Parent == null).Select(bone => objects[bone]).Concat(still);
    }

    private static XElement ObjectAt(string name, Vector3 place, Vector3 degrees) => new("o", new XAttribute("name", name),
        new XElement(nameof(Transform), new XAttribute("pos", Text(place)), new XAttribute("rotation", Text(degrees))));

    private static string Text(Vector3 v) => $"{Text(v.X)} {Text(v.Y)} {Text(v.Z)}";

    /// <summary>
    /// At most five decimals, with a point in every culture: 0.123456 becomes 0.12346.
    /// </summary>
    private static string Text(float value) => value.ToString("0.#####", CultureInfo.InvariantCulture);

    /// <summary>
    /// X runs against the bone, Y is the front without its share along the bone, and Z completes a
    /// right-handed set; they fill the matrix as rows. For a bone pointing up with front +Z, X is
    /// (0, -1, 0), Y is (0, 0, 1) and Z is (-1, 0, 0). The front must not be parallel to the bone,
    /// or nothing is left for Y.
    /// </summary>
    private static Quaternion AxesOf(Vector3 along, Vector3 front)
    {
        var x = -along.Unit();
        var y = (front - x * Vector3.Dot(front, x)).Unit();
        var z = Vector3.Cross(x, y);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
