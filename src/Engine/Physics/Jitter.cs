using System.Numerics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Our vectors in the form of the collision library and back.</summary>
internal static class Jitter
{
    public static JVector ToJitter(this Vector3 v) => new(v.X, v.Y, v.Z);

    public static Vector3 ToVector(this JVector v) => new(v.X, v.Y, v.Z);

    public static JQuaternion ToJitter(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);
}
