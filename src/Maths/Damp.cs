using System.Numerics;

namespace Maths;

/// <summary>
/// Follows a goal as a critically damped spring does, softly and without overshooting. The caller keeps the velocity between calls.
/// </summary>
public static class Damp
{
    /// <param name="time">About how long the goal stays ahead, in seconds.</param>
    public static float To(float current, float goal, ref float velocity, float time, float delta)
    {
        var stiffness = 2 / MathF.Max(time, 0.0001f);
        var x = stiffness * delta;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var distance = current - goal;
        var step = (velocity + stiffness * distance) * delta;
        var next = goal + (distance + step) * decay;
        velocity = (velocity - stiffness * step) * decay;

        var passed = distance < 0 ? next > goal : next < goal;
        if (!passed) return next;
        velocity = 0;
        return goal;
    }

    /// <summary>Turns the shortest way.</summary>
    public static float ToAngle(float current, float goal, ref float velocity, float time, float delta) =>
        To(current, current + Angles.Difference(current, goal), ref velocity, time, delta);

    /// <summary>Each axis by itself.</summary>
    public static Vector3 To(Vector3 current, Vector3 goal, ref Vector3 velocity, float time, float delta) => new(
        To(current.X, goal.X, ref velocity.X, time, delta),
        To(current.Y, goal.Y, ref velocity.Y, time, delta),
        To(current.Z, goal.Z, ref velocity.Z, time, delta));

    public static Vector2 To(Vector2 current, Vector2 goal, ref Vector2 velocity, float time, float delta) => new(
        To(current.X, goal.X, ref velocity.X, time, delta),
        To(current.Y, goal.Y, ref velocity.Y, time, delta));
}
