using System.Numerics;
using Maths;

namespace ContentCompiler.Models;

/// <summary>Builds the shapes that descriptions name, in their own space.</summary>
internal static class ShapeReader
{
    private static readonly Dictionary<string, Func<Node, bool, Shape>> s_kinds = new()
    {
        ["Box"] = Box,
        ["Ball"] = (node, _) => Ball(node),
        ["Post"] = (node, _) => Post(node),
        ["Plate"] = Plate,
        ["Band"] = (node, _) => Band(node),
    };

    /// <summary>The edge of a plate of less than twice this is left out of its plain form.</summary>
    private const float ThinEdge = 0.01f;

    public static bool Knows(string kind) => s_kinds.ContainsKey(kind);

    /// <param name="plain">For further away: boxes and plates without their cut edges.</param>
    public static Shape Read(Node node, bool plain) => s_kinds[node.Kind](node, plain);

    /// <summary>Standing on its middle, with cut edges; the top may be narrower than the bottom and lie off its middle.</summary>
    private static Shape Box(Node node, bool plain)
    {
        var half = node.Vector("size", Vector3.One) / 2;
        var bevel = node.Number("bevel", MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.2f);
        var top = node.Vector("top", Vector3.One);
        var lean = node.Vector("lean", Vector3.Zero);
        bevel = MathF.Min(bevel, half.Y * 0.95f);
        if (plain) return Shape.Loft([PlainRing(-half.Y), PlainRing(half.Y)]);
        return Shape.Loft(
        [
            Ring(-half.Y, bevel), Ring(-half.Y + bevel, 0), Ring(half.Y - bevel, 0), Ring(half.Y, bevel),
        ]).WithCut(bevel);

        Vector3[] Ring(float y, float inset)
        {
            var (x, z) = (WidthAt(y, half.X, top.X) - inset, WidthAt(y, half.Z, top.Z) - inset);
            return Array.ConvertAll(Outline.Box(MathF.Max(0, x), MathF.Max(0, z), bevel), point => At(point, y));
        }

        Vector3[] PlainRing(float y)
        {
            var (x, z) = (WidthAt(y, half.X, top.X), WidthAt(y, half.Z, top.Z));
            return [At(new(x, -z), y), At(new(x, z), y), At(new(-x, z), y), At(new(-x, -z), y)];
        }

        float WidthAt(float y, float width, float above) => width * float.Lerp(1, above, Up(y));

        float Up(float y) => (y + half.Y) / (2 * half.Y);

        Vector3 At(Vector2 point, float y) => new Vector3(point.X, y, point.Y) + lean * Up(y);
    }

    /// <summary>Rounded, or any slice of it between two heights of 0 to 1.</summary>
    private static Shape Ball(Node node)
    {
        var half = node.Vector("size", Vector3.One) / 2;
        var (rows, start, end) = (node.Count("rows", 6), node.Number("start", 0), node.Number("end", 1));
        var round = Outline.Round(node.Count("sides", 10), node.Number("square", 0));
        var rings = new List<Vector3[]>();
        for (var i = 0; i <= rows; i++)
        {
            var angle = MathF.Acos(1 - 2 * float.Lerp(start, end, Even(i / (float)rows)));
            var (sin, cos) = MathF.SinCos(angle);
            rings.Add(Array.ConvertAll(round, point => new Vector3(point.X * sin, -cos, point.Y * sin) * half));
        }
        return Shape.Loft(rings);

        // Rows lie evenly along the curve, not along the height.
        float Even(float t)
        {
            var (from, to) = (MathF.Acos(1 - 2 * start), MathF.Acos(1 - 2 * end));
            var height = (1 - MathF.Cos(float.Lerp(from, to, t))) / 2;
            return end == start ? 0 : (height - start) / (end - start);
        }
    }

    /// <summary>Rings one above the other: "height radius", with a second radius for depth and a shift where wanted.</summary>
    private static Shape Post(Node node)
    {
        var round = Outline.Round(node.Count("sides", 8), node.Number("square", 0));
        return Shape.Loft([.. node.Rows("rings", 2).Select(row => Array.ConvertAll(round, point => new Vector3(
            point.X * row[1] + Value(row, 3, 0), row[0], point.Y * Value(row, 2, row[1]) + Value(row, 4, 0))))]);
    }

    /// <summary>A flat outline "x y; …" with some thickness and cut edges: blades, leaves, boards.</summary>
    private static Shape Plate(Node node, bool plain)
    {
        var outline = node.Rows("outline", 2).Select(row => new Vector2(row[0], row[1])).ToArray();
        if (outline.Length < 3) throw node.Error("An outline needs three points.");
        if (AreaOf(outline) > 0) Array.Reverse(outline);
        var half = node.Number("thick", 0.04f) / 2;
        var bevel = node.Number("bevel", half * 0.5f);
        var edge = node.Number("edge", bevel);
        if (plain) return half < ThinEdge ? Shape.Sheet(Ring(-half, 0), Ring(half, 0)) : Shape.Loft([Ring(-half, 0), Ring(half, 0)]);
        return Shape.Loft([Ring(-half, edge), Ring(-half + bevel, 0), Ring(half - bevel, 0), Ring(half, edge)]).WithCut(MathF.Max(MathF.Max(bevel, edge), half < ThinEdge ? half * 2 : 0));

        Vector3[] Ring(float z, float inset) => [.. Inset(outline, inset).Select(point => new Vector3(point.X, point.Y, z))];
    }

    /// <summary>A closed ring of even thickness: belts, hoops, brims. Rows of its cross-section: "height radius".</summary>
    private static Shape Band(Node node)
    {
        var round = Outline.Round(node.Count("sides", 12), node.Number("square", 0));
        var (high, thick, stretch) = (node.Number("high", 0.05f), node.Number("thick", 0.02f), node.Vector("size", Vector3.One) / 2);
        var rings = new List<Vector3[]>();
        foreach (var (y, grow) in ((float, float)[])[(-0.5f, 0), (-0.5f, 1), (0.5f, 1), (0.5f, 0), (-0.5f, 0)])
            rings.Add(Array.ConvertAll(round, point => new Vector3(point.X * (stretch.X + grow * thick), y * high, point.Y * (stretch.Z + grow * thick))));
        return Shape.Loft(rings, closed: false);
    }

    private static Vector2[] Inset(Vector2[] outline, float by)
    {
        if (by == 0) return outline;
        var moved = new Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++)
        {
            var before = (outline[i] - outline[(i + outline.Length - 1) % outline.Length]).Unit();
            var after = (outline[(i + 1) % outline.Length] - outline[i]).Unit();
            var across = (Side(before) + Side(after)).Unit();
            // Sharp tips would move far beyond their edges.
            moved[i] = outline[i] + across * (by / MathF.Max(0.4f, Vector2.Dot(across, Side(after))));
        }
        return moved;

        static Vector2 Side(Vector2 way) => new(way.Y, -way.X);
    }

    private static float AreaOf(Vector2[] outline)
    {
        var area = 0f;
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            area += a.X * b.Y - b.X * a.Y;
        }
        return area;
    }

    private static float Value(float[] row, int place, float fallback) => place < row.Length ? row[place] : fallback;
}
