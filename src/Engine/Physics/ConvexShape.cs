/*
 * Describes a sphere, capsule, box or triangle by a form tag, a radius and up to three vectors, so
 * that the collision library can treat them alike. The library asks SupportMap for the farthest
 * point in a direction and GetCenter for a point inside; both go by the form. Placement is no part
 * of the value and is handed to each query beside it.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Any of the solid forms that queries compare, in its own space.</summary>
internal readonly struct ConvexShape : ISupportMappable
{
    private enum Form : byte
    {
        Sphere,
        Capsule,
        Box,
        Triangle,
    }

    private readonly Form _form;
    private readonly float _radius;
    /// <summary>
    /// An end's centre for a capsule, the half size of a box or the first corner of a triangle;
    /// zero for a sphere.
    /// </summary>
    private readonly JVector _a;
    private readonly JVector _b;
    private readonly JVector _c;

    private ConvexShape(Form form, float radius, JVector a = default, JVector b = default, JVector c = default)
    {
        _form = form;
        _radius = radius;
        _a = a;
        _b = b;
        _c = c;
    }

    public static ConvexShape Sphere(float radius) => new(Form.Sphere, radius);

    /// <summary>Upright; <paramref name="halfLine"/> reaches from the middle to the centre of an end.</summary>
    public static ConvexShape Capsule(float radius, float halfLine) => new(Form.Capsule, radius, new JVector(0, halfLine, 0));

    public static ConvexShape Box(JVector half) => new(Form.Box, 0, half);

    public static ConvexShape Triangle(JVector a, JVector b, JVector c) => new(Form.Triangle, 0, a, b, c);

    /// <summary>Of a sphere or a capsule.</summary>
    public ConvexShape Wider(float by) => new(_form, _radius + by, _a);

    public void SupportMap(in JVector direction, out JVector result)
    {
        switch (_form)
        {
            case Form.Sphere:
                result = Outwards(direction);
                break;
            case Form.Capsule:
                result = Outwards(direction) + (direction.Y >= 0 ? _a : -_a);
                break;
            case Form.Box:
                // Each half size takes the sign of the direction: half (1, 2, 3) towards (-5, 0,
                // 4) gives (-1, 2, 3).
                result = new JVector(
                    MathF.CopySign(_a.X, direction.X), MathF.CopySign(_a.Y, direction.Y), MathF.CopySign(_a.Z, direction.Z));
                break;
            default:
                var a = JVector.Dot(_a, direction);
                var b = JVector.Dot(_b, direction);
                var c = JVector.Dot(_c, direction);
                result = a >= b && a >= c ? _a : b >= c ? _b : _c;
                break;
        }
    }

    public void GetCenter(out JVector point) => point = _form == Form.Triangle ? (_a + _b + _c) * (1f / 3) : JVector.Zero;

    private JVector Outwards(in JVector direction)
    {
        var length = direction.Length();
        // The direction may have any length; one near zero names no side, so up is chosen rather
        // than dividing by zero.
        return length < 1e-12f ? new JVector(0, _radius, 0) : direction * (_radius / length);
    }
}
