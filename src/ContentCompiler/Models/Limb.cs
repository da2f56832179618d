using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>
/// A tube that follows joints of a skeleton. It bends with them: around each joint the bones before and after share the skin.
/// </summary>
internal sealed class Limb
{
    private readonly (Vector3 Position, int Bone)[] _joints;
    private readonly float[] _lengths;
    private readonly float _soft;
    private readonly Vector3 _thickness;

    /// <param name="thickness">How much thicker it is around its joints, by direction.</param>
    public Limb(Node node, Skeleton skeleton, Vector3 thickness)
    {
        _thickness = thickness;
        var names = node.List("along");
        if (names.Length < 2) throw node.Error("along needs two joints.");
        _joints = Array.ConvertAll(names, name => skeleton.Find(name) is { } bone
            ? (bone.Position, bone.Index)
            : throw node.Error($"The body has no bone {name}."));
        _lengths = new float[_joints.Length];
        for (var i = 1; i < _joints.Length; i++) _lengths[i] = _lengths[i - 1] + Vector3.Distance(_joints[i - 1].Position, _joints[i].Position);
        _soft = node.Number("soft", 0.05f);

        var round = Outline.Round(node.Count("sides", 8), node.Number("square", 0.15f));
        var front = node.Vector("front", Vector3.UnitZ);
        // "way radius", with a radius for depth and a shift to the side and to the front where wanted; way 1 is the last joint.
        Rows = node.Rows("rings", 2);
        Shape = Shape.Loft([.. Rows.Select(row => Ring(row, round, front))]);
    }

    public Shape Shape { get; }

    private float[][] Rows { get; }

    private float Length => _lengths[^1];

    /// <summary>The pull of the bones on each corner, in the order of the shape's rings.</summary>
    public BoneWeight[] Weights()
    {
        var sides = Shape.Corners.Count / Rows.Length;
        return [.. Shape.Corners.Select((_, corner) => WeightAt(Rows[corner / sides][0] * Length))];
    }

    private BoneWeight WeightAt(float way)
    {
        var joint = 1;
        while (joint < _joints.Length - 1 && way > _lengths[joint] + _soft) joint++;
        var (before, after) = (_joints[joint - 1].Bone, _joints[joint].Bone);
        // The last joint only ends the tube, unless the tube reaches beyond it.
        var share = _soft <= 0 ? 0 : Math.Clamp((way - _lengths[joint] + _soft) / (2 * _soft), 0, 1);
        if (joint == _joints.Length - 1 && Rows[^1][0] <= 1) share = 0;
        return Weighting.Of((before, 1 - share), (after, share));
    }

    private Vector3[] Ring(float[] row, Vector2[] round, Vector3 front)
    {
        var way = row[0] * Length;
        var part = 1;
        while (part < _joints.Length - 1 && way > _lengths[part]) part++;
        var (from, to) = (_joints[part - 1].Position, _joints[part].Position);
        var at = from + (to - from) * ((way - _lengths[part - 1]) / (_lengths[part] - _lengths[part - 1]));
        var along = DirectionAt(way, part);
        var x = Vector3.Cross(along, front).Unit();
        var z = Vector3.Cross(x, along);
        var (width, depth) = (row[1], row.Length > 2 ? row[2] : row[1]);
        var (aside, ahead) = (row.Length > 3 ? row[3] : 0, row.Length > 4 ? row[4] : 0);
        return Array.ConvertAll(round, point => at + _thickness * (x * (point.X * width + aside) + z * (point.Y * depth + ahead)));
    }

    /// <summary>Near a joint the ring stands half-way between both bones.</summary>
    private Vector3 DirectionAt(float way, int part)
    {
        var own = (_joints[part].Position - _joints[part - 1].Position).Unit();
        var neighbour = way > (_lengths[part - 1] + _lengths[part]) / 2 ? part + 1 : part - 1;
        if (neighbour < 1 || neighbour >= _joints.Length) return own;
        var other = (_joints[neighbour].Position - _joints[neighbour - 1].Position).Unit();
        var distance = MathF.Abs(way - _lengths[Math.Min(part, neighbour)]);
        return Vector3.Lerp((own + other).Unit(), own, Math.Clamp(distance / 0.08f, 0, 1)).Unit();
    }
}
