using System.Numerics;

namespace Maths;

/// <summary>
/// Rotations in degrees of a left-handed world: x right, y up, z forward. Yaw 0 looks along z, yaw 90 along x, positive pitch
/// looks down. A product <c>a * b</c> applies b first.
/// </summary>
public static class Rotation
{
    public const float Degrees = 180 / MathF.PI;
    public const float Radians = MathF.PI / 180;

    /// <summary>Turns about z, then x, then y, by the degrees given for each axis.</summary>
    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Radians, degrees.X * Radians, degrees.Z * Radians);

    public static Quaternion FromEuler(float pitch, float yaw, float roll = 0) => FromEuler(new Vector3(pitch, yaw, roll));

    public static Quaternion AroundAxis(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis.Unit(), degrees * Radians);

    /// <summary>The angles that <see cref="FromEuler(Vector3)"/> takes, each within 0 to 360.</summary>
    public static Vector3 ToEuler(this Quaternion q)
    {
        var sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        if (MathF.Abs(sinPitch) > 0.999999f)
            return new Vector3(Angles.Circle(MathF.CopySign(90, sinPitch)), Angles.Circle(2 * MathF.Atan2(q.Y, q.W) * Degrees), 0);
        return new Vector3(
            Angles.Circle(MathF.Asin(sinPitch) * Degrees),
            Angles.Circle(MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * Degrees),
            Angles.Circle(MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * Degrees));
    }

    /// <summary>The rotation whose forward axis is <paramref name="forward"/>; identity for a direction of about zero.</summary>
    public static Quaternion Look(Vector3 forward, Vector3? up = null)
    {
        var z = forward.Unit();
        if (z == Vector3.Zero) return Quaternion.Identity;
        var x = Vector3.Cross(up ?? Vector3.UnitY, z).Unit();
        if (x == Vector3.Zero) return FromTo(Vector3.UnitZ, z);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest rotation that turns one direction into another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        from = from.Unit();
        to = to.Unit();
        var dot = Vector3.Dot(from, to);
        if (dot < -0.999999f)
        {
            var side = Vector3.Cross(from, MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY);
            return AroundAxis(side, 180);
        }
        var cross = Vector3.Cross(from, to);
        return Quaternion.Normalize(new Quaternion(cross, 1 + dot));
    }

    /// <summary>Turns towards a goal by at most so many degrees.</summary>
    public static Quaternion Towards(Quaternion from, Quaternion goal, float maxDegrees)
    {
        var angle = Angle(from, goal);
        return angle <= maxDegrees || angle == 0 ? goal : Quaternion.Slerp(from, goal, maxDegrees / angle);
    }

    /// <summary>The shortest way from one rotation to another at an even speed, never beyond either.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float t) => Quaternion.Slerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>Cheaper than <see cref="Slerp"/> and faster in the middle.</summary>
    public static Quaternion Nlerp(Quaternion from, Quaternion to, float t) => Quaternion.Lerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>The degrees between two rotations, 0 to 180.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        var dot = MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        return dot > 0.9999995f ? 0 : 2 * MathF.Acos(dot) * Degrees;
    }
}
