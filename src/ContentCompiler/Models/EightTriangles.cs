using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace ContentCompiler.Models;

/// <summary>Triangles that a ray is tried on all at once: most of them it misses, and finding that out is most of what a model costs.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly struct EightTriangles
{
    private const int Count = 8, Parts = 9;

    // A corner and the two edges from there.
    private readonly Vector256<float> _aX, _aY, _aZ, _abX, _abY, _abZ, _acX, _acY, _acZ;

    /// <summary>Some of the triangles, in their order; the last one is repeated until it is eight again.</summary>
    public static EightTriangles[] Pack(List<(Vector3 A, Vector3 AB, Vector3 AC)> triangles, List<int> some)
    {
        var packed = new EightTriangles[(some.Count + Count - 1) / Count];
        var numbers = MemoryMarshal.Cast<EightTriangles, float>(packed.AsSpan());
        for (var i = 0; i < packed.Length * Count; i++)
        {
            var (a, ab, ac) = triangles[some[Math.Min(i, some.Count - 1)]];
            ReadOnlySpan<float> parts = [a.X, a.Y, a.Z, ab.X, ab.Y, ab.Z, ac.X, ac.Y, ac.Z];
            for (var part = 0; part < Parts; part++) numbers[(i / Count * Parts + part) * Count + i % Count] = parts[part];
        }
        return packed;
    }

    /// <summary>How far along the ray each of them lies; the largest number for those that it misses.</summary>
    public Vector256<float> Hit(in Ray ray)
    {
        var (pX, pY, pZ) = (ray.Y * _acZ - ray.Z * _acY, ray.Z * _acX - ray.X * _acZ, ray.X * _acY - ray.Y * _acX);
        var determinant = _abX * pX + _abY * pY + _abZ * pZ;
        var share = Vector256<float>.One / determinant;
        var (tX, tY, tZ) = (ray.FromX - _aX, ray.FromY - _aY, ray.FromZ - _aZ);
        var u = (tX * pX + tY * pY + tZ * pZ) * share;
        var (qX, qY, qZ) = (tY * _abZ - tZ * _abY, tZ * _abX - tX * _abZ, tX * _abY - tY * _abX);
        var v = (ray.X * qX + ray.Y * qY + ray.Z * qZ) * share;
        var way = (_acX * qX + _acY * qY + _acZ * qZ) * share;
        var isHit = Vector256.GreaterThanOrEqual(Vector256.Abs(determinant), Vector256.Create(1e-12f))
            & Vector256.GreaterThanOrEqual(u, Vector256<float>.Zero) & Vector256.GreaterThanOrEqual(v, Vector256<float>.Zero)
            & Vector256.LessThanOrEqual(u + v, Vector256<float>.One) & Vector256.GreaterThan(way, Vector256<float>.Zero);
        return Vector256.ConditionalSelect(isHit, way, Vector256.Create(float.MaxValue));
    }

    /// <summary>Where it begins and its direction, each number eight times.</summary>
    public readonly struct Ray(Vector3 from, Vector3 direction)
    {
        public readonly Vector256<float> FromX = Vector256.Create(from.X), FromY = Vector256.Create(from.Y), FromZ = Vector256.Create(from.Z);
        public readonly Vector256<float> X = Vector256.Create(direction.X), Y = Vector256.Create(direction.Y), Z = Vector256.Create(direction.Z);
    }
}
