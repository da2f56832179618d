using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>Turns pieces into one mesh: edges and smooth places, painted shade, skinning.</summary>
internal sealed class MeshMaker(Skeleton skeleton)
{
    /// <summary>Shade is a cool violet rather than grey, as a painter would mix it, and warm on skin.</summary>
    private static readonly Vector3 s_shade = new(0.62f, 0.54f, 0.72f), s_skinShade = new(0.86f, 0.64f, 0.62f);

    private readonly Dictionary<(Vector3, Vector3, uint, BoneWeight), int> _known = [];
    private readonly Dictionary<(Vector3, Vector3), float> _openness = [];
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<uint> _colors = [];
    private readonly List<BoneWeight> _weights = [];
    private readonly List<int> _triangles = [];

    /// <param name="reach">How far the pieces shade each other; 0 saves the work.</param>
    /// <param name="ground">Whether the model stands on the ground.</param>
    /// <param name="around">All pieces that shade and hide these; they alone unless it is given.</param>
    public Mesh Make(string name, IReadOnlyList<Piece> pieces, float reach, bool ground, IReadOnlyList<Piece>? around = null)
    {
        around ??= pieces;
        var occlusion = reach > 0 ? new Occlusion(around.Where(piece => piece.Shades), reach) : null;
        var covers = around.Any(piece => piece.Opens) && reach > 0 ? new Occlusion(around.Where(piece => piece.Shades && !piece.Opens), reach) : occlusion;
        foreach (var (piece, seen) in SideBySide.Make(pieces, piece => (piece, SeenOf(piece, covers)))) Add(piece, seen, occlusion, ground);
        return new Mesh
        {
            Name = name,
            Vertices = [.. _vertices],
            Normals = [.. _normals],
            Uvs = [.. _uvs],
            Colors = [.. _colors],
            Triangles = [[.. _triangles]],
            BoneWeights = skeleton.Bones.Count == 0 ? [] : [.. _weights],
            BindPoses = [.. skeleton.Bones.Select(BindPoseOf)],
            BoneNames = [.. skeleton.Bones.Select(bone => skeleton.ObjectName(bone.Name))],
        };
    }

    /// <summary>No picture lies on the bodies, but holes are burnt into them by one.</summary>
    public static Vector2 UvAt(Vector3 position) => new(position.X + position.Z * 0.7f, -position.Y);

    private static Matrix4x4 BindPoseOf(Bone bone)
    {
        Matrix4x4.Invert(Matrix4x4.CreateFromQuaternion(bone.Rotation) * Matrix4x4.CreateTranslation(bone.Position), out var inverse);
        return inverse;
    }

    private static int[] SeenOf(Piece piece, Occlusion? covers)
    {
        var view = new Occlusion.View();
        return [.. Enumerable.Range(0, piece.Shape.Triangles.Count / 3).Where(triangle => piece.Opens || covers == null || !Hidden(piece, triangle, covers, view))];
    }

    private void Add(Piece piece, int[] triangles, Occlusion? occlusion, bool ground)
    {
        var around = TrianglesAround(piece);
        foreach (var triangle in triangles)
        {
            for (var i = 0; i < 3; i++)
            {
                var corner = piece.Shape.Triangles[triangle * 3 + i];
                var position = piece.Shape.Corners[corner].Position;
                var normal = Soften(piece, triangle, around[corner]);
                var paint = piece.PaintAt(corner);
                var openness = occlusion == null ? 1 : OpennessAt(position, normal, occlusion, ground);
                var color = paint.Color * Vector3.Lerp(Vector3.Lerp(s_shade, s_skinShade, paint.Skin), Vector3.One, openness);
                _triangles.Add(VertexOf(position, normal, color, paint, piece.Weights.Length == 0 ? default : piece.Weights[corner]));
            }
        }
    }

    /// <summary>Cloth under armour and the like: no one ever sees it, so no one should pay for it.</summary>
    private static bool Hidden(Piece piece, int triangle, Occlusion occlusion, Occlusion.View view)
    {
        var (a, b, c) = (piece.PositionOf(triangle, 0), piece.PositionOf(triangle, 1), piece.PositionOf(triangle, 2));
        var normal = piece.NormalOf(triangle).Unit();
        var longest = MathF.Sqrt(MathF.Max(Vector3.DistanceSquared(a, b), MathF.Max(Vector3.DistanceSquared(b, c), Vector3.DistanceSquared(c, a))));
        var steps = Math.Clamp((int)(longest / 0.03f), 1, 7);
        for (var i = 0; i <= steps; i++)
        {
            for (var j = 0; j <= steps - i; j++)
            {
                // A little inside the edge, where the neighbours do not decide.
                var (u, v) = ((i + 0.1f) / (steps + 0.3f), (j + 0.1f) / (steps + 0.3f));
                if (!occlusion.Hides(a + (b - a) * u + (c - a) * v, normal, view)) return false;
            }
        }
        return true;
    }

    private float OpennessAt(Vector3 position, Vector3 normal, Occlusion occlusion, bool ground)
    {
        var key = (Round(position), Round(normal));
        if (!_openness.TryGetValue(key, out var openness)) _openness.Add(key, openness = occlusion.OpennessAt(position, normal, ground));
        return openness;
    }

    private static List<int>[] TrianglesAround(Piece piece)
    {
        // Corners at the same place, as where a shape closes, are one to the light.
        var atPlace = new Dictionary<Vector3, List<int>>();
        for (var i = 0; i < piece.Shape.Triangles.Count; i++)
        {
            var place = piece.Shape.Corners[piece.Shape.Triangles[i]].Position;
            if (!atPlace.TryGetValue(place, out var triangles)) atPlace.Add(place, triangles = []);
            triangles.Add(i / 3);
        }
        return [.. piece.Shape.Corners.Select(corner => atPlace.GetValueOrDefault(corner.Position, []))];
    }

    /// <summary>The mean of all faces at a corner that one can reach from this one without crossing an edge.</summary>
    private static Vector3 Soften(Piece piece, int triangle, List<int> around)
    {
        var least = MathF.Cos(piece.Crease * Rotation.Radians);
        var reached = new List<int> { triangle };
        for (var i = 0; i < reached.Count; i++)
        {
            var normal = piece.NormalOf(reached[i]).Unit();
            foreach (var other in around)
                if (!reached.Contains(other) && Vector3.Dot(piece.NormalOf(other).Unit(), normal) >= least) reached.Add(other);
        }
        var sum = Vector3.Zero;
        // In one order for all, so that all come to the same sum.
        foreach (var one in around)
            if (reached.Contains(one)) sum += piece.NormalOf(one);
        return sum.LengthSquared() > 0 ? Vector3.Normalize(sum) : piece.NormalOf(triangle).Unit();
    }

    private int VertexOf(Vector3 position, Vector3 normal, Vector3 color, Paint paint, BoneWeight weight)
    {
        var packed = Pack(color, paint);
        // Rounded, so that corners that differ only by the order of sums are shared.
        var key = (Round(position), Round(normal), packed, weight);
        if (_known.TryGetValue(key, out var known)) return known;
        _known.Add(key, _vertices.Count);
        _vertices.Add(position);
        _normals.Add(normal);
        _uvs.Add(UvAt(position));
        _colors.Add(packed);
        _weights.Add(weight);
        return _vertices.Count - 1;
    }

    private static Vector3 Round(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));

    /// <summary>The opacity tells the character shader what takes the player's colours.</summary>
    private static uint Pack(Vector3 color, Paint paint)
    {
        var covers = paint.Hair > 0.5f ? 0x60u : paint.Skin > 0.5f ? 0xC0u : 0xFFu - (uint)(paint.Shine * 0x14);
        var bytes = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255;
        return (uint)MathF.Round(bytes.X) | (uint)MathF.Round(bytes.Y) << 8 | (uint)MathF.Round(bytes.Z) << 16 | covers << 24;
    }
}
