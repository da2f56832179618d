using System.Numerics;
using MultiGame;
using TBL.Skill;

namespace Service;

/// <summary>How hits throw: worked out as clients do it, so that all see the same way.</summary>
internal static class Push
{
    private const float Gravity = 49, MostDamping = 1000, ShortestPull = 0.1f;

    /// <summary>How long the movements take until somebody stands again.</summary>
    private const float Staggering = 0.7f, Lying = 2.6f;

    /// <param name="from">The middle of what hit.</param>
    /// <param name="weight">The heavier, the less far.</param>
    public static KnockBackData Of(Reaction row, Vector3 from, Vector3 attacker, Vector3 victim, float weight)
    {
        var push = new KnockBackData
        {
            knockBackMotionType = row.knockBackMotionType,
            knockBackPowerTimeRemain = row.knockBackPowerTime,
            knockBackDamping = Math.Min(MostDamping, row.knockBackDamping),
        };
        if (row.knockBackMotionType == eKnockBackMotionType.Pulling)
        {
            var way = (attacker - victim) with { Y = 0 };
            var time = Math.Max(ShortestPull, row.knockBackPower);
            push.knockBackVelocity = way * (2 / time);
            push.knockBackDamping = push.knockBackVelocity.Length() / time;
            push.knockBackPowerTimeRemain = 0;
            return push;
        }
        push.colliderCenter = from;
        push.knockBackVelocity = Direction(from, victim) * (row.knockBackPower / weight);
        push.YAcc = MathF.Sqrt(2 * row.UPBackPower / Gravity) * Gravity / weight;
        return push;
    }

    /// <summary>How far somebody slides, and for how long.</summary>
    public static (Vector3 Way, float Seconds) Course(in KnockBackData push)
    {
        var speed = push.knockBackVelocity.Length();
        if (speed < 0.01f || push.knockBackDamping <= 0) return (push.knockBackVelocity * push.knockBackPowerTimeRemain, push.knockBackPowerTimeRemain);
        return (push.knockBackVelocity * (push.knockBackPowerTimeRemain + speed / (2 * push.knockBackDamping)), push.knockBackPowerTimeRemain + speed / push.knockBackDamping);
    }

    /// <summary>How high somebody is after a time; 0 once he has landed.</summary>
    public static float Height(in KnockBackData push, float seconds) => Math.Max(0, push.YAcc * seconds - Gravity * seconds * seconds / 2);

    /// <summary>Until then who was thrown does nothing.</summary>
    public static float SecondsDown(in KnockBackData push) =>
        Math.Max(Course(push).Seconds, push.knockBackMotionType is eKnockBackMotionType.AirBorne or eKnockBackMotionType.KnockDown ? Lying : Staggering);

    private static Vector3 Direction(Vector3 from, Vector3 to)
    {
        var way = (to - from) with { Y = 0 };
        return way.LengthSquared() > 0.0001f ? Vector3.Normalize(way) : Vector3.Zero;
    }
}
