using System.Numerics;
using Engine;

namespace ContentCompiler.Models;

/// <summary>A finished shape of a part: placed, painted and tied to its bones.</summary>
internal sealed class Piece(Shape shape, Paint from, Paint to, float crease)
{
    public Shape Shape { get; } = shape;

    /// <summary>Edges sharper than this many degrees stay edges.</summary>
    public float Crease { get; } = crease;

    /// <summary>False for small things such as eyes, whose shade would only look like dirt.</summary>
    public bool Shades { get; init; } = true;

    /// <summary>A lid or a door: its inside, and what lies behind it, come to light when it moves.</summary>
    public bool Opens { get; init; }

    /// <summary>For each corner; empty for things without bones.</summary>
    public BoneWeight[] Weights { get; set; } = [];

    public Paint PaintAt(int corner) => Paint.Lerp(from, to, Shape.Corners[corner].Along);

    public Vector3 NormalOf(int triangle)
    {
        var (a, b, c) = (PositionOf(triangle, 0), PositionOf(triangle, 1), PositionOf(triangle, 2));
        return Vector3.Cross(b - a, c - a);
    }

    public Vector3 PositionOf(int triangle, int corner) => Shape.Corners[Shape.Triangles[triangle * 3 + corner]].Position;
}
