/*
 * Holds a mesh's faces in world space, so a mesh that moves needs a new tree. The constructor
 * places the triangles, then Build sorts them in place and writes a binary tree of boxes into a
 * flat array; nothing changes after that. Raycast and Collect walk it with a small stack and drop
 * a whole branch when its box misses, while ClosestPoint goes through all the faces.
 */
using System.Numerics;

namespace Engine;

/// <summary>The faces of a mesh in the world, halved again and again into boxes, so that few of them are looked at.</summary>
internal sealed class TriangleTree
{
    private const int FacesALeaf = 4;
    /// <summary>
    /// Room on the walking stack. A level adds at most one waiting node, and halving keeps even a
    /// billion faces about 30 levels deep.
    /// </summary>
    private const int Deepest = 64;

    public static readonly TriangleTree Empty = new([]);

    private readonly Triangle[] _triangles;
    private readonly Node[] _nodes;
    private int _nodeCount;

    public TriangleTree(Mesh mesh, Matrix4x4 toWorld) : this(Place(mesh, toWorld)) { }

    private TriangleTree(Triangle[] triangles)
    {
        _triangles = triangles;
        // A binary tree has fewer than twice as many nodes as leaves, so this is enough. An empty
        // mesh still needs the root, which the walks read first.
        _nodes = new Node[Math.Max(1, triangles.Length * 2)];
        Build(0, triangles.Length);
    }

    /// <summary>Children lie behind each other: the first directly after its parent, the second at <c>Second</c>.</summary>
    private readonly record struct Node(Box Bounds, int First, int Count, int Second);

    public Box Bounds => _nodes[0].Bounds;

    public bool Raycast(Vector3 origin, Vector3 motion, out float time, out Vector3 normal)
    {
        // Starts at the full motion and shrinks with each hit, so boxes beyond the nearest face so
        // far are skipped.
        time = 1;
        normal = default;
        var inverse = Vector3.One / motion;
        Span<int> stack = stackalloc int[Deepest];
        var open = 1;
        stack[0] = 0;
        while (open > 0)
        {
            var index = stack[--open];
            ref readonly var node = ref _nodes[index];
            if (!node.Bounds.IsCrossed(origin, inverse, time)) continue;
            // An empty tree's root has both values 0 and falls through to a loop that does
            // nothing.
            if (node.Count == 0 && node.Second > 0)
            {
                stack[open++] = node.Second;
                // Pushed last, so the first child is looked at next.
                stack[open++] = index + 1;
                continue;
            }
            for (var i = node.First; i < node.First + node.Count; i++)
            {
                if (!_triangles[i].IsHit(origin, motion, out var t) || t > time) continue;
                time = t;
                normal = _triangles[i].Cross;
            }
        }
        // IsHit refuses faces without area, so a hit always leaves a normal that is not zero. It
        // is not of unit length.
        return normal != default;
    }

    /// <summary>Adds the faces whose boxes touch the one given.</summary>
    public void Collect(in Box box, List<Triangle> into)
    {
        Span<int> stack = stackalloc int[Deepest];
        var open = 1;
        stack[0] = 0;
        while (open > 0)
        {
            var index = stack[--open];
            ref readonly var node = ref _nodes[index];
            if (!node.Bounds.Overlaps(box)) continue;
            if (node.Count == 0 && node.Second > 0)
            {
                stack[open++] = node.Second;
                stack[open++] = index + 1;
                continue;
            }
            // Compares boxes only and adds to what the list holds; the caller clears it and tests
            // the faces exactly.
            for (var i = node.First; i < node.First + node.Count; i++)
                if (_triangles[i].Bounds.Overlaps(box)) into.Add(_triangles[i]);
        }
    }

    public Vector3 ClosestPoint(Vector3 point)
    {
        // A tree without faces gives the point back.
        var best = point;
        var distance = float.PositiveInfinity;
        foreach (var triangle in _triangles)
        {
            var candidate = triangle.ClosestPoint(point);
            if (Vector3.DistanceSquared(candidate, point) is var d && d >= distance) continue;
            distance = d;
            best = candidate;
        }
        return best;
    }

    private static Triangle[] Place(Mesh mesh, Matrix4x4 toWorld)
    {
        var placed = new Vector3[mesh.Vertices.Length];
        // Corners are transformed once here, however many faces share them.
        for (var i = 0; i < placed.Length; i++) placed[i] = Vector3.Transform(mesh.Vertices[i], toWorld);
        var triangles = new List<Triangle>();
        foreach (var corners in mesh.Triangles)
            for (var i = 0; i + 2 < corners.Length; i += 3)
                triangles.Add(new Triangle(placed[corners[i]], placed[corners[i + 1]], placed[corners[i + 2]]));
        return [.. triangles];
    }

    private void Build(int first, int count)
    {
        // The parent takes its place before its children, which puts the first child at index + 1.
        var index = _nodeCount++;
        if (count == 0) return;
        var bounds = _triangles[first].Bounds;
        for (var i = first + 1; i < first + count; i++) bounds = bounds.Include(_triangles[i].Bounds);
        if (count <= FacesALeaf)
        {
            _nodes[index] = new Node(bounds, first, count, 0);
            return;
        }
        var size = bounds.Size;
        var axis = size.X >= size.Y && size.X >= size.Z ? 0 : size.Y >= size.Z ? 1 : 2;
        // The sum of the corners is three times the centre and sorts the same. Only this range
        // moves, so leaves already written keep their faces.
        Array.Sort(_triangles, first, count, Comparer<Triangle>.Create((a, b) => (a.A + a.B + a.C)[axis].CompareTo((b.A + b.B + b.C)[axis])));
        // Splits by count, not place, so faces lying on one spot still divide: 9 become 4 and 5,
        // then 5 become 2 and 3.
        var half = count / 2;
        Build(first, half);
        // Must stand between the two calls: only now is _nodeCount the index that the second child
        // will take.
        _nodes[index] = new Node(bounds, 0, 0, _nodeCount);
        Build(first + half, count - half);
    }
}
