using System.Numerics;

namespace Game;

/// <summary>Where monsters have something come down, or burn the ground. Who plays sees the marks; who is steered by the game asks here.</summary>
public sealed class GroundDangers
{
    /// <summary>Metres between a body's middle and the edge of a mark that it is clear of.</summary>
    private const float Berth = 0.5f;
    private const int Ways = 12;

    /// <summary>Seconds until somebody without a player heeds a mark. A player who watches for them is quicker, and can leap.</summary>
    private const double Slowness = 0.5;

    /// <summary>Metres between two places that are looked at, and how far that goes.</summary>
    private const float Step = 0.5f, Farthest = 14;

    /// <summary>A metre on the way out counts for so many on the way back.</summary>
    private const float Hurry = 4;

    /// <summary>Whoever steps a little farther back than he has to draws his opponent out of its own fire. There may be no room for it.</summary>
    private static readonly float[] s_rooms = [1, 0];

    private readonly List<(TimedIndicator Mark, double Begin)> _marks = [];

    public void Note(TimedIndicator mark)
    {
        _marks.RemoveAll(known => known.Mark == mark);
        _marks.Add((mark, Clock.GameTime));
    }

    /// <summary>Whether somebody who stands there has noticed by now that he should not.</summary>
    /// <param name="accepted">Whatever was there at this time is put up with.</param>
    public bool Threatens(Vector3 place, double accepted = double.MinValue) => IsMarked(place, Berth, accepted, Clock.GameTime - Slowness);

    /// <summary>Whether there is anything to see at a place, for who looks before he goes there.</summary>
    public bool Covers(Vector3 place) => IsMarked(place, Berth, double.MinValue, double.MaxValue);

    /// <summary>A place around that is free of everything and to which the way is free: soon reached, and not far from somebody's opponent.</summary>
    public Vector3? FindRefuge(Vector3 place, Vector3 opponent)
    {
        foreach (var room in s_rooms)
        {
            Vector3? best = null;
            var least = float.MaxValue;
            for (var way = 0; way < Ways; way++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * way / Ways);
                var step = new Vector3(sin, 0, cos) * Step;
                var (refuge, length) = (place + step, Step);
                for (; length < Farthest && IsMarked(refuge, Berth + room, double.MinValue, double.MaxValue); length += Step) refuge += step;
                var effort = length * Hurry + Vector3.Distance(refuge, opponent);
                if (length < Farthest && effort < least && Navigation.IsFree(place, refuge)) (best, least) = (refuge, effort);
            }
            if (best != null) return best;
        }
        return null;
    }

    private bool IsMarked(Vector3 place, float berth, double after, double before)
    {
        for (var i = _marks.Count - 1; i >= 0; i--)
        {
            var (mark, begin) = _marks[i];
            if (!mark || !mark.isPlaying) _marks.RemoveAt(i);
            else if (begin > after && begin <= before && Covers(mark, place, berth)) return true;
        }
        return false;
    }

    private static bool Covers(TimedIndicator mark, Vector3 place, float berth)
    {
        var way = place - mark.Transform.Position;
        var (ahead, aside) = (Vector3.Dot(way, mark.Transform.Forward), Vector3.Dot(way, mark.Transform.Right));
        if (mark is LineIndicator) return MathF.Abs(ahead) < mark.Scale / 2 + berth && MathF.Abs(aside) < mark.Width / 2 + berth;
        if (new Vector2(ahead, aside).Length() > mark.Scale / 2 + berth) return false;
        // Beside the tip one stands in every sector.
        return mark is not ArcIndicator || ahead * ahead + aside * aside < 1 || MathF.Abs(MathF.Atan2(aside, ahead)) * Rotation.Degrees < mark.Angle / 2;
    }
}
