/*
 * Fades living enemies at least 2.2 tall whose capsule crosses the line from the camera to the
 * player's chest. LookForGiants marks who is in the way, and FadeGiants moves each listed body's
 * alpha by one frame's step. Both share _giants, where an entry keeps its alpha until the body is
 * solid again or gone.
 */
using System.Numerics;

namespace Game;

// Enemies that are taller than the player hide him, too.
public partial class PlayerDiscoverer
{
    private const float Tall = 2.2f;

    /// <summary>How transparent bodies become: one has to see what they do.</summary>
    private const float BodyAlpha = 0.4f;

    private readonly List<Giant> _giants = [];

    private void LookForGiants(Vector3 from, Vector3 chest)
    {
        foreach (var giant in _giants) giant.IsInTheWay = false;
        foreach (var enemy in Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy) ?? [])
        {
            if (!Hides(enemy, from, chest)) continue;
            var known = KnownAs(enemy);
            if (known is null) _giants.Add(known = new Giant(enemy));
            known.IsInTheWay = true;
        }
    }

    private Giant? KnownAs(Commander enemy)
    {
        foreach (var giant in _giants)
            if (giant.Body == enemy) return giant;
        return null;
    }

    private void FadeGiants()
    {
        // Runs backwards because RemoveAt shifts only entries already handled.
        for (var i = _giants.Count - 1; i >= 0; i--)
        {
            var giant = _giants[i];
            // The whole way between 1 and 0.4 takes TransparentTime: with 0.35 s, a frame of 0.035
            // s moves alpha by 0.06.
            var step = Clock.Delta * (1 - BodyAlpha) / TransparentTime;
            // Whoever dies has a way of its own to vanish.
            var isFading = giant.IsInTheWay && giant.Body is { Battle.IsDeathState: false };
            giant.Alpha = isFading ? MathF.Max(BodyAlpha, giant.Alpha - step) : MathF.Min(1, giant.Alpha + step);
            if (giant.Body) giant.Body.Part?.SetTransparent(giant.Alpha);
            if (!giant.Body || giant.Alpha >= 1) _giants.RemoveAt(i);
        }
    }

    /// <summary>Whether somebody's capsule lies across the way from the camera to the player.</summary>
    private static bool Hides(Commander enemy, Vector3 from, Vector3 chest)
    {
        if (!enemy || enemy.Battle.IsDeathState || enemy.Collider.Live() is not { } body || body.Height < Tall) return false;
        var (way, toBody) = ((chest - from) with { Y = 0 }, (enemy.TF.Position - from) with { Y = 0 });
        // Share of the ground way at which the enemy stands, 0 at the camera and 1 at the player;
        // the 0.01 avoids dividing by zero when the camera is straight above.
        var part = Vector3.Dot(toBody, way) / MathF.Max(0.01f, way.LengthSquared());
        if (part is <= 0 or >= 1) return false;
        var place = Vector3.Lerp(from, chest, part);
        // From height 5 to a chest at 1.1, the line is at 3.05 halfway, above an enemy 2.5 tall.
        return place.Y < enemy.TF.Position.Y + body.Height && (toBody - way * part).Length() < body.Radius;
    }

    private sealed class Giant(Commander body)
    {
        public Commander Body { get; } = body;

        public float Alpha { get; set; } = 1;

        public bool IsInTheWay { get; set; }
    }
}
