using System.Numerics;
using Maths;

namespace Engine;

/// <summary>The part of the world that a projection shows.</summary>
public readonly struct Frustum
{
    private readonly Planes _planes;

    /// <param name="m">Takes row vectors of the world to −1 to 1 on each axis.</param>
    public Frustum(in Matrix4x4 m)
    {
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        _planes[0] = w + x;
        _planes[1] = w - x;
        _planes[2] = w + y;
        _planes[3] = w - y;
        _planes[4] = w + z;
        _planes[5] = w - z;
    }

    /// <summary>False only when the box lies outside for certain.</summary>
    public bool Sees(in Bounds box)
    {
        var center = new Vector4(box.Center, 1);
        foreach (ref readonly var plane in (ReadOnlySpan<Vector4>)_planes)
        {
            var reach = Vector3.Dot(Vector3.Abs(plane.AsVector3()), box.Extents);
            if (Vector4.Dot(plane, center) < -reach) return false;
        }
        return true;
    }

    [System.Runtime.CompilerServices.InlineArray(6)]
    private struct Planes
    {
        private Vector4 _first;
    }
}
