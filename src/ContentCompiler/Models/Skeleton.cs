using System.Numerics;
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

    private Skeleton(IReadOnlyList<Bone> bones, string prefix)
    {
        _prefix = prefix;
        Bones = bones;
        foreach (var bone in bones) _byName.Add(bone.Name, bone);
    }

    public IReadOnlyList<Bone> Bones { get; }

    /// <summary>How large clips must move this body, beside the one that they are made on.</summary>
    public float Size { get; private init; } = 1;

    /// <summary>A body without joints.</summary>
    public static Skeleton None { get; } = new([], "");

    /// <summary>The name of the object that stands for a bone in the scene.</summary>
    public string ObjectName(string bone) => _prefix == "" ? bone : bone == "Root" ? _prefix : $"{_prefix} {bone}";

    public Bone? Find(string name) => _byName.GetValueOrDefault(name);

    /// <summary>Reads the skeleton that an element names, stretched as its other attributes say.</summary>
    public static Skeleton Read(Node node, ContentJob job)
    {
        var path = $"Models/Skeletons/{node.Text("from")}.skeleton.xml";
        var file = job.Use(path) ?? throw node.Error($"{path} is missing.");
        var root = new Node(file, file.ReadXml());
        var described = root.Children.ToList();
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
            var toward = joints.Find(other => other.Name == joint.Toward);
            var along = toward.Name == null ? Vector3.UnitY : toward.Position - joint.Position;
            var rotation = joint.Toward == "-" ? Quaternion.Identity : AxesOf(along, joint.Front);
            bones.Add(new Bone(joint.Name, bones.Count, parent, joint.Position, rotation));
        }
        var height = bones.Find(bone => bone.Name == "Pelvis")?.Position.Y ?? 1;
        return new Skeleton(bones, root.Text("prefix", "")) { Size = resting.TryGetValue("Pelvis", out var pelvis) ? height / pelvis.Y : 1 };
    }

    private static Quaternion AxesOf(Vector3 along, Vector3 front)
    {
        var x = -along.Unit();
        var y = (front - x * Vector3.Dot(front, x)).Unit();
        var z = Vector3.Cross(x, y);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
