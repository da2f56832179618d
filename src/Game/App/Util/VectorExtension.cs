/*
 * Helpers for Vector3: a distance check and a text form that is the same in every culture.
 */
using System.Globalization;
using System.Numerics;

namespace Game;

public static class VectorExtension
{
    /// <summary>
    /// Compares squares, which spares the root; exactly at the distance is not far.
    /// </summary>
    public static bool IsFarDistance(this Vector3 self, Vector3 target, float distance) =>
        Vector3.DistanceSquared(self, target) > distance * distance;

    public static string ToStringF4(this Vector3 self) =>
        string.Create(CultureInfo.InvariantCulture, $"x:{self.X:f4}  y:{self.Y:f4}  z:{self.Z:f4}");
}
