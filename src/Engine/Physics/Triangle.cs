/*
 * One face of a placed mesh, with the box, ray test and closest point from which TriangleTree
 * builds its answers.
 */
using System.Numerics;

namespace Engine;

/// <summary>A face in the world, clockwise seen from its solid side.</summary>
internal readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C)
{
    /// <summary>
    /// Points out of the front and is not of unit length; it is zero for a face without area.
    /// </summary>
    public Vector3 Cross => Vector3.Cross(B - A, C - A);

    public Box Bounds => new(Vector3.Min(A, Vector3.Min(B, C)), Vector3.Max(A, Vector3.Max(B, C)));

    /// <summary>Meets the front from outside only; the time is in parts of the motion.</summary>
    public bool IsHit(Vector3 origin, Vector3 motion, out float time)
    {
        time = 0;
        var ab = B - A;
        var ac = C - A;
        var p = Vector3.Cross(motion, ac);
        var facing = Vector3.Dot(ab, p);
        // Positive only when the motion runs against Cross, so faces met from behind, edge-on or
        // without area drop out before the division.
        if (facing <= 1e-12f) return false;
        var t = origin - A;
        var u = Vector3.Dot(t, p);
        // u and v are still multiplied by facing, hence the limit is facing and not 1.
        if (u < 0 || u > facing) return false;
        var q = Vector3.Cross(t, ab);
        var v = Vector3.Dot(motion, q);
        if (v < 0 || u + v > facing) return false;
        time = Vector3.Dot(ac, q) / facing;
        // May exceed 1, beyond the end of the motion; the caller sets that limit.
        return time >= 0;
    }

    /// <summary>
    /// Rules out corners and edges in turn; what is left projects onto the inside.
    /// </summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        var ab = B - A;
        var ac = C - A;
        var ap = point - A;
        var d1 = Vector3.Dot(ab, ap);
        var d2 = Vector3.Dot(ac, ap);
        if (d1 <= 0 && d2 <= 0) return A;
        var bp = point - B;
        var d3 = Vector3.Dot(ab, bp);
        var d4 = Vector3.Dot(ac, bp);
        if (d3 >= 0 && d4 <= d3) return B;
        var vc = d1 * d4 - d3 * d2;
        // The point lies beside AB, and the quotient is the part of the way along it: d1 = 1 and
        // d3 = -3 give 0.25.
        if (vc <= 0 && d1 >= 0 && d3 <= 0) return A + ab * (d1 / (d1 - d3));
        var cp = point - C;
        var d5 = Vector3.Dot(ab, cp);
        var d6 = Vector3.Dot(ac, cp);
        if (d6 >= 0 && d5 <= d6) return C;
        var vb = d5 * d2 - d1 * d6;
        if (vb <= 0 && d2 >= 0 && d6 <= 0) return A + ac * (d2 / (d2 - d6));
        var va = d3 * d6 - d5 * d4;
        if (va <= 0 && d4 - d3 >= 0 && d5 - d6 >= 0) return B + (C - B) * ((d4 - d3) / (d4 - d3 + d5 - d6));
        var scale = 1 / (va + vb + vc);
        return A + ab * (vb * scale) + ac * (vc * scale);
    }
}
