using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models;

/// <summary>Makes simpler forms of a mesh for further away: it draws edges together, those first whose loss is seen least.</summary>
internal sealed class Simplifier
{
    /// <summary>How far the surface of each form may lie beside the real one.</summary>
    private static readonly float[] s_errors = [0.015f, 0.04f, 0.09f, 0.2f];

    /// <summary>How far the surface of a body may lie beside the real one where it is one of many, and from how far away that is not seen anyway.</summary>
    private static readonly (float Error, float Seen)[] s_errorsInCrowds = [(0.05f, 0.15f), (0.1f, 0.35f)];

    /// <summary>A form that saves less than this share is not worth its memory.</summary>
    private const float LeastSaving = 0.25f;

    /// <summary>How much a face that changes from black to white is seen, beside a surface that moves as far as the face is long.</summary>
    private const float ColorWeight = 0.7f;

    private readonly float _least;
    private readonly int[] _bones;
    private readonly List<Vector3> _places = [];

    /// <summary>For each place a vertex of the real mesh there, which says how it moves.</summary>
    private readonly List<int> _firsts = [];

    private readonly List<Surface> _vertices = [];
    private readonly Dictionary<Surface, int> _known = [];
    private readonly List<int[]> _faces = [];
    private readonly List<List<int[]>> _around = [];
    private readonly Dictionary<int, int> _neighbours = [];
    private readonly Quadric[] _quadrics;
    private readonly float[] _limits;
    private readonly int[] _versions;
    private readonly PriorityQueue<(int From, int To, int Versions), float> _edges = new();

    /// <param name="least">What lies on something else may sink into it, unless it looks at least so different.</param>
    private Simplifier(Mesh mesh, float least = 0)
    {
        _least = least;
        _bones = Array.ConvertAll(mesh.BoneWeights, static weight => (int)weight.Bone0);
        var places = new Dictionary<Vector3, int>();
        var vertices = new int[mesh.Vertices.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            if (!places.TryGetValue(mesh.Vertices[i], out var place))
            {
                places.Add(mesh.Vertices[i], place = _places.Count);
                _places.Add(mesh.Vertices[i]);
                _firsts.Add(i);
                _around.Add([]);
            }
            vertices[i] = VertexOf(new Surface(place, mesh.Normals[i], mesh.Colors[i]));
        }
        _quadrics = new Quadric[_places.Count];
        _versions = new int[_places.Count];
        _limits = new float[_places.Count];
        Array.Fill(_limits, float.MaxValue);
        var triangles = mesh.Triangles[0];
        for (var i = 0; i < triangles.Length; i += 3) AddFace([vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]]);
        LimitLayers();
        foreach (var face in _faces) AddOpenEdges(face);
        for (var place = 0; place < _places.Count; place++) AddPlanes(place);
        for (var place = 0; place < _places.Count; place++) Offer(place);
    }

    /// <summary>Gives the mesh its simpler forms.</summary>
    public static void Simplify(Mesh mesh) => Join(mesh, FormsOf(mesh));

    /// <summary>Gives the mesh its simpler forms and those of a plain one, which leaves out what was cut from its edges.</summary>
    public static void Simplify(Mesh mesh, Mesh plain, float cut)
    {
        var plainForms = FormsOf(plain).Prepend(plain).ToList();
        // Cut edges catch the light, which is seen further than their shape.
        foreach (var form in plainForms) form.Error += cut * 1.5f;
        Join(mesh, [.. FormsOf(mesh), .. plainForms, .. mesh.BoneWeights.Length > 0 ? FormsInCrowds(plain) : []]);
    }

    private static IEnumerable<Mesh> FormsInCrowds(Mesh body)
    {
        var simplifier = new Simplifier(body, least: 0.6f);
        foreach (var (error, seen) in s_errorsInCrowds)
        {
            simplifier.DrawTogether(error);
            yield return simplifier.Build(body, seen);
        }
    }

    private static List<Mesh> FormsOf(Mesh mesh)
    {
        var simplifier = new Simplifier(mesh);
        return s_errors.ToList().ConvertAll(error =>
        {
            simplifier.DrawTogether(error);
            return simplifier.Build(mesh, error);
        });
    }

    private static void Join(Mesh mesh, IEnumerable<Mesh> forms)
    {
        var finer = mesh;
        foreach (var form in forms.OrderBy(form => form.Error))
        {
            if (form.Triangles[0].Length > finer.Triangles[0].Length * (1 - LeastSaving)) continue;
            finer.Coarser = form;
            finer = form;
        }
    }

    private void AddFace(int[] face)
    {
        _faces.Add(face);
        foreach (var vertex in face) _around[_vertices[vertex].Place].Add(face);
    }

    private int VertexOf(Surface vertex)
    {
        if (_known.TryGetValue(vertex, out var known)) return known;
        _known.Add(vertex, _vertices.Count);
        _vertices.Add(vertex);
        return _vertices.Count - 1;
    }

    private int PlaceOf(int[] face, int corner) => _vertices[face[corner]].Place;

    private Vector3 PointOf(int[] face, int corner) => _places[PlaceOf(face, corner)];

    private Vector3 NormalOf(int[] face)
    {
        var a = PointOf(face, 0);
        return Vector3.Cross(PointOf(face, 1) - a, PointOf(face, 2) - a);
    }

    private int CornerAt(int[] face, int place)
    {
        for (var i = 0; i < 3; i++)
            if (PlaceOf(face, i) == place) return i;
        return -1;
    }

    /// <summary>Keeps what lies on something else, as stripes on a tower do, from sinking into it.</summary>
    private void LimitLayers()
    {
        const float Share = 0.8f;
        var boxes = _faces.Select(face => Bounds.Around([PointOf(face, 0), PointOf(face, 1), PointOf(face, 2)])).ToArray();
        var near = new List<int[]>();
        for (var i = 0; i < boxes.Length; i++)
        {
            var face = _faces[i];
            var normal = Vector3.Normalize(NormalOf(face));
            var below = boxes[i].Including(new Bounds(boxes[i].Center - normal * s_errors[^1], boxes[i].Extents));
            near.Clear();
            for (var other = 0; other < boxes.Length; other++)
                if (boxes[other].Touches(below) && other != i) near.Add(_faces[other]);

            var limit = float.MaxValue;
            var middle = (PointOf(face, 0) + PointOf(face, 1) + PointOf(face, 2)) / 3;
            for (var corner = 0; corner < 4; corner++)
            {
                var from = corner == 3 ? middle : Vector3.Lerp(middle, PointOf(face, corner), 0.8f);
                foreach (var lower in near)
                    if (Contrast(_vertices[face[0]].Color, _vertices[lower[0]].Color) >= _least) limit = MathF.Min(limit, DepthOf(from, normal, lower));
            }
            for (var corner = 0; corner < 3; corner++)
            {
                ref var known = ref _limits[PlaceOf(face, corner)];
                known = MathF.Min(known, limit * Share);
            }
        }
    }

    /// <summary>How far below a point, against the normal there, a face lies that looks the same way.</summary>
    private float DepthOf(Vector3 point, Vector3 normal, int[] face)
    {
        var (a, b, c) = (PointOf(face, 0), PointOf(face, 1), PointOf(face, 2));
        var facing = NormalOf(face);
        var slope = Vector3.Dot(normal, facing);
        if (slope < 0.5f * facing.Length()) return float.MaxValue;
        var depth = Vector3.Dot(point - a, facing) / slope;
        if (depth < 0.0005f) return float.MaxValue;
        var hit = point - normal * depth;
        var isInside = Vector3.Dot(Vector3.Cross(b - a, hit - a), facing) >= 0 && Vector3.Dot(Vector3.Cross(c - b, hit - b), facing) >= 0
            && Vector3.Dot(Vector3.Cross(a - c, hit - c), facing) >= 0;
        return isInside ? depth : float.MaxValue;
    }

    /// <summary>Holds a place to the planes of its faces; those of one plane count once.</summary>
    private void AddPlanes(int place)
    {
        var normals = new List<Vector3>();
        foreach (var face in _around[place])
        {
            var normal = Vector3.Normalize(NormalOf(face));
            if (normals.Exists(known => Vector3.Dot(known, normal) > 0.9995f)) continue;
            normals.Add(normal);
            _quadrics[place] += Quadric.Of(normal, _places[place]);
        }
    }

    /// <summary>Holds edges that only one face has to where they run.</summary>
    private void AddOpenEdges(int[] face)
    {
        var normal = Vector3.Normalize(NormalOf(face));
        for (var i = 0; i < 3; i++)
        {
            var (from, to) = (PlaceOf(face, i), PlaceOf(face, (i + 1) % 3));
            if (_around[from].Count(other => CornerAt(other, to) >= 0) > 1) continue;
            var side = Quadric.Of(Vector3.Normalize(Vector3.Cross(_places[to] - _places[from], normal)), _places[from]);
            _quadrics[from] += side;
            _quadrics[to] += side;
        }
    }

    /// <summary>Has the edges of a place considered, in both directions.</summary>
    private void Offer(int place)
    {
        foreach (var face in _around[place])
        {
            for (var i = 0; i < 3; i++)
            {
                var other = PlaceOf(face, i);
                if (other == place) continue;
                Offer(place, other);
                Offer(other, place);
            }
        }
    }

    private void Offer(int from, int to)
    {
        var error = MathF.Sqrt(MathF.Max(0, (float)(_quadrics[from] + _quadrics[to]).At(_places[to])));
        if (error > MathF.Min(s_errors[^1], MathF.Min(_limits[from], _limits[to]))) return;
        FindNeighbours(from, to);
        var slip = Vector3.Distance(_places[from], _places[to]) * ColorWeight;
        foreach (var face in _around[from])
        {
            var corner = CornerAt(face, from);
            if (CornerAt(face, to) >= 0) continue;
            if (!_neighbours.TryGetValue(face[corner], out var vertex))
            {
                // The face grows or shrinks along the edge, and with it a colour that ends here.
                foreach (var other in _neighbours.Keys) error = MathF.Max(error, slip * Contrast(_vertices[face[corner]].Color, _vertices[other].Color));
                continue;
            }
            var reach = MathF.Max(Vector3.Distance(PointOf(face, (corner + 1) % 3), _places[to]), Vector3.Distance(PointOf(face, (corner + 2) % 3), _places[to]));
            error = MathF.Max(error, reach * ColorWeight * Contrast(_vertices[face[corner]], _vertices[vertex]));
        }
        if (error <= s_errors[^1]) _edges.Enqueue((from, to, _versions[from] + _versions[to]), error);
    }

    /// <summary>How different two places of a surface look in some light, 0 to 1.</summary>
    private static float Contrast(Surface a, Surface b) => MathF.Max(Contrast(a.Color, b.Color), Vector3.Distance(a.Normal, b.Normal) / 2);

    private static float Contrast(uint a, uint b)
    {
        var most = 0;
        for (var shift = 0; shift < 32; shift += 8) most = Math.Max(most, Math.Abs((int)(a >> shift & 255) - (int)(b >> shift & 255)));
        return most / 255f;
    }

    private void DrawTogether(float error)
    {
        while (_edges.TryPeek(out var edge, out var cost) && cost <= error)
        {
            _edges.Dequeue();
            if (_versions[edge.From] + _versions[edge.To] == edge.Versions && _around[edge.From].Count > 0 && MayMove(edge.From, edge.To)) Move(edge.From, edge.To);
        }
    }

    /// <summary>False when a face would turn over.</summary>
    private bool MayMove(int from, int to)
    {
        // What moves by itself keeps its shape.
        if (_least > 0 && _bones[_firsts[from]] != _bones[_firsts[to]]) return false;
        foreach (var face in _around[from])
        {
            if (CornerAt(face, to) >= 0) continue;
            var corner = CornerAt(face, from);
            var (next, last) = (PointOf(face, (corner + 1) % 3), PointOf(face, (corner + 2) % 3));
            var normal = Vector3.Cross(next - _places[to], last - _places[to]);
            if (Vector3.Dot(normal, NormalOf(face)) <= 0.3f * normal.Length() * NormalOf(face).Length()) return false;
        }
        return true;
    }

    private void Move(int from, int to)
    {
        FindNeighbours(from, to);
        foreach (var face in _around[from])
        {
            if (CornerAt(face, to) >= 0)
            {
                foreach (var vertex in face)
                    if (_vertices[vertex].Place != from) _around[_vertices[vertex].Place].Remove(face);
                face[0] = -1;
                continue;
            }
            var corner = CornerAt(face, from);
            face[corner] = _neighbours.TryGetValue(face[corner], out var other) ? other : VertexOf(_vertices[face[corner]] with { Place = to });
            _around[to].Add(face);
        }
        _around[from].Clear();
        _quadrics[to] += _quadrics[from];
        _limits[to] = MathF.Min(_limits[to], _limits[from]);
        _versions[from]++;
        _versions[to]++;
        Offer(to);
    }

    /// <summary>
    /// Finds what each vertex at one end of an edge becomes at the other, where the surface is smooth. Behind a hard edge there is no such
    /// vertex, and faces keep their own light.
    /// </summary>
    private void FindNeighbours(int from, int to)
    {
        _neighbours.Clear();
        foreach (var face in _around[from])
            if (CornerAt(face, to) is >= 0 and var corner) _neighbours.TryAdd(face[CornerAt(face, from)], face[corner]);
    }

    /// <summary>The places of all pieces that are no larger than the error. What shines is seen from far away and stays.</summary>
    private HashSet<int> FindSpecks(float error)
    {
        var (seen, specks) = (new HashSet<int>(), new HashSet<int>());
        for (var first = 0; first < _places.Count; first++)
        {
            if (_around[first].Count == 0 || !seen.Add(first)) continue;
            var (piece, isBright) = (new List<int> { first }, false);
            for (var next = 0; next < piece.Count; next++)
            {
                foreach (var vertex in _around[piece[next]].SelectMany(face => face))
                {
                    isBright |= Shines(_vertices[vertex].Color);
                    if (seen.Add(_vertices[vertex].Place)) piece.Add(_vertices[vertex].Place);
                }
            }
            var extents = Bounds.Around([.. piece.Select(place => _places[place])]).Extents;
            if (!isBright && MathF.Max(extents.X, MathF.Max(extents.Y, extents.Z)) * 2 <= error) specks.UnionWith(piece);
        }
        return specks;
    }

    /// <summary>As <see cref="MeshMaker"/> marks it.</summary>
    private static bool Shines(uint color) => color >> 24 is > 0xC0 and < 0xFF;

    private Mesh Build(Mesh original, float error)
    {
        var numbers = new Dictionary<int, int>();
        var triangles = new List<int>();
        // Bodies keep them: eyes are small, and looked at.
        var specks = original.BoneWeights.Length == 0 ? FindSpecks(error) : [];
        foreach (var face in _faces)
        {
            if (face[0] < 0 || specks.Contains(PlaceOf(face, 0))) continue;
            foreach (var vertex in face)
            {
                numbers.TryAdd(vertex, numbers.Count);
                triangles.Add(numbers[vertex]);
            }
        }
        var vertices = numbers.Keys.Select(vertex => _vertices[vertex]).ToArray();
        var firsts = Array.ConvertAll(vertices, vertex => _firsts[vertex.Place]);
        return new Mesh
        {
            Name = original.Name,
            Vertices = Array.ConvertAll(vertices, vertex => _places[vertex.Place]),
            Normals = Array.ConvertAll(vertices, vertex => vertex.Normal),
            Uvs = Array.ConvertAll(vertices, vertex => MeshMaker.UvAt(_places[vertex.Place])),
            Colors = Array.ConvertAll(vertices, vertex => vertex.Color),
            Triangles = [[.. triangles]],
            BoneWeights = original.BoneWeights.Length == 0 ? [] : Array.ConvertAll(firsts, first => original.BoneWeights[first]),
            BlendShapes = Array.ConvertAll(original.BlendShapes, shape => new BlendShape(shape.Name, Array.ConvertAll(firsts, first => shape.Offsets[first]))),
            Bounds = original.Bounds,
            Error = error,
        };
    }

    private readonly record struct Surface(int Place, Vector3 Normal, uint Color);

    /// <summary>The sum of the squared distances from planes, as a polynomial.</summary>
    private readonly record struct Quadric(double XX, double XY, double XZ, double YY, double YZ, double ZZ, double X, double Y, double Z, double One)
    {
        public static Quadric Of(Vector3 normal, Vector3 point)
        {
            var (x, y, z, d) = ((double)normal.X, (double)normal.Y, (double)normal.Z, (double)-Vector3.Dot(normal, point));
            return new Quadric(x * x, x * y, x * z, y * y, y * z, z * z, x * d, y * d, z * d, d * d);
        }

        public static Quadric operator +(in Quadric a, in Quadric b) => new(
            a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.YY + b.YY, a.YZ + b.YZ, a.ZZ + b.ZZ, a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.One + b.One);

        public double At(Vector3 p) =>
            XX * p.X * p.X + YY * p.Y * p.Y + ZZ * p.Z * p.Z + One + 2 * (XY * p.X * p.Y + XZ * p.X * p.Z + YZ * p.Y * p.Z + X * p.X + Y * p.Y + Z * p.Z);
    }
}
