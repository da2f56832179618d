using System.Numerics;

namespace Game;

public static partial class MyExtensions
{
    public static Vector3 OverrideY(this Vector3 self, float y) => self with { Y = y };

    /// <summary>Lifts a point of the ground into space.</summary>
    public static Vector3 xz(this Vector2 self) => new(self.X, 0, self.Y);

    /// <summary>The point of the ground below.</summary>
    public static Vector2 xz(this Vector3 self) => new(self.X, self.Z);

    /// <summary>Turns about the upright axis alone to face another object.</summary>
    public static void LookAtOnXZ(this Transform self, Transform target) => self.LookAt(target.Position.OverrideY(self.Position.Y));

    public static void SetPosRot(this Transform left, Transform right) => left.SetPositionAndRotation(right.Position, right.WorldRotation);
}
