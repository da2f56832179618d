using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>Triangles between shared corners, clockwise seen from outside.</summary>
internal sealed class Shape
{
    public List<Corner> Corners { get; } = [];

    public List<int> Triangles { get; } = [];

    /// <summary>How much was cut from its edges; a plain shape keeps them, and reaches further by less than that.</summary>
    public float Cut { get; private set; }

    /// <summary>Joins rings of equally many corners into a skin, and closes its ends.</summary>
    /// <param name="rings">Each counter-clockwise seen from the end, which the next ring lies nearer to.</param>
    public static Shape Loft(IReadOnlyList<Vector3[]> rings, bool closed = true)
    {
        var shape = new Shape();
        var sides = rings[0].Length;
        for (var r = 0; r < rings.Count; r++)
            foreach (var point in rings[r]) shape.Corners.Add(new Corner(point, rings.Count == 1 ? 0 : r / (rings.Count - 1f)));
        for (var r = 0; r + 1 < rings.Count; r++)
        {
            for (var i = 0; i < sides; i++)
            {
                var (a, b) = (r * sides + i, r * sides + (i + 1) % sides);
                shape.AddQuad(a, a + sides, b + sides, b);
            }
        }
        if (!closed) return shape;
        shape.Close(0, sides, turned: true);
        shape.Close((rings.Count - 1) * sides, sides, turned: false);
        return shape;
    }

    /// <summary>Only the two faces of something so thin that nobody sees its edge.</summary>
    public static Shape Sheet(Vector3[] lower, Vector3[] upper)
    {
        var shape = new Shape();
        foreach (var point in lower) shape.Corners.Add(new Corner(point, 0));
        foreach (var point in upper) shape.Corners.Add(new Corner(point, 1));
        shape.Close(0, lower.Length, turned: true);
        shape.Close(lower.Length, upper.Length, turned: false);
        return shape;
    }

    public Shape Copy()
    {
        var copy = new Shape { Cut = Cut };
        copy.Corners.AddRange(Corners);
        copy.Triangles.AddRange(Triangles);
        return copy;
    }

    public Shape WithCut(float cut)
    {
        Cut = cut;
        return this;
    }

    /// <summary>Moves, turns and stretches it.</summary>
    public void Place(Matrix4x4 placement)
    {
        for (var i = 0; i < Corners.Count; i++) Corners[i] = Corners[i] with { Position = Vector3.Transform(Corners[i].Position, placement) };
        var volume = placement.GetDeterminant();
        Cut *= MathF.Cbrt(MathF.Abs(volume));
        if (volume < 0) Flip();
    }

    public void AddTriangle(int a, int b, int c)
    {
        var (p, q, r) = (Corners[a].Position, Corners[b].Position, Corners[c].Position);
        // Rings that shrink to a point leave faces without an area.
        if (Vector3.Cross(q - p, r - p).LengthSquared() > 1e-12f) Triangles.AddRange([a, b, c]);
    }

    /// <summary>Turned inside out, as a mirrored shape is.</summary>
    private void Flip()
    {
        for (var i = 0; i < Triangles.Count; i += 3) (Triangles[i], Triangles[i + 1]) = (Triangles[i + 1], Triangles[i]);
    }

    /// <summary>Divides long edges, so that large faces have room for shade that changes over them.</summary>
    public void Refine(float longest)
    {
        var middles = new Dictionary<(int, int), int>();
        for (var i = 0; i < Triangles.Count; i += 3)
        {
            var (a, b, c) = (Triangles[i], Triangles[i + 1], Triangles[i + 2]);
            var (ab, bc, ca) = (Length(a, b), Length(b, c), Length(c, a));
            // Turned so that the longest edge comes first.
            if (bc > ab && bc >= ca) (a, b, c, ab) = (b, c, a, bc);
            else if (ca > ab) (a, b, c, ab) = (c, a, b, ca);
            if (ab <= longest) continue;
            var middle = MiddleOf(a, b);
            (Triangles[i], Triangles[i + 1], Triangles[i + 2]) = (a, middle, c);
            Triangles.AddRange([middle, b, c]);
            i -= 3;
        }

        float Length(int a, int b) => Vector3.Distance(Corners[a].Position, Corners[b].Position);

        int MiddleOf(int a, int b)
        {
            var edge = (Math.Min(a, b), Math.Max(a, b));
            if (middles.TryGetValue(edge, out var middle)) return middle;
            var (from, to) = (Corners[edge.Item1], Corners[edge.Item2]);
            Corners.Add(new Corner((from.Position + to.Position) / 2, (from.Along + to.Along) / 2));
            middles.Add(edge, Corners.Count - 1);
            return Corners.Count - 1;
        }
    }

    private void AddQuad(int a, int b, int c, int d)
    {
        // The shorter diagonal follows the surface better.
        var shorter = Vector3.DistanceSquared(Corners[a].Position, Corners[c].Position)
            <= Vector3.DistanceSquared(Corners[b].Position, Corners[d].Position);
        AddTriangle(a, b, shorter ? c : d);
        AddTriangle(shorter ? a : b, c, d);
    }

    private void Close(int first, int sides, bool turned)
    {
        var outline = new Vector3[sides];
        for (var i = 0; i < sides; i++) outline[i] = Corners[first + i].Position;
        foreach (var (a, b, c) in Outline.Fill(outline))
        {
            if (turned) AddTriangle(first + a, first + b, first + c);
            else AddTriangle(first + a, first + c, first + b);
        }
    }
}
