using System.Numerics;

namespace Game;

/// <summary>Where monsters have something come down, or burn the ground. Who plays sees the marks; who is steered by the game asks here.</summary>
public sealed class GroundDangers
{
    /// <summary>Metres between a body's middle and the edge of a mark that it is clear of.</summary>
    private const float Berth = 0.5f;
    private const int Ways = 12;

    private static readonly float[] s_steps = [1, 2, 3, 4.5f, 6, 8, 11, 14];

    /// <summary>Seconds until somebody without a player heeds a mark. A player is quicker.</summary>
    private const double Slowness = 1.2;

    private readonly List<(TimedIndicator Mark, double Heeded)> _marks = [];

    public void Note(TimedIndicator mark)
    {
        _marks.RemoveAll(known => known.Mark == mark);
        _marks.Add((mark, Clock.GameTime + Slowness));
    }

    public bool Threatens(Vector3 place)
    {
        for (var i = _marks.Count - 1; i >= 0; i--)
        {
            var (mark, heeded) = _marks[i];
            if (!mark || !mark.isPlaying) _marks.RemoveAt(i);
            else if (Clock.GameTime >= heeded && Covers(mark, place)) return true;
        }
        return false;
    }

    /// <summary>The nearest place around that nothing threatens and to which the way is free.</summary>
    public Vector3? FindRefuge(Vector3 place)
    {
        foreach (var step in s_steps)
            for (var way = 0; way < Ways; way++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * way / Ways);
                var refuge = place + new Vector3(sin, 0, cos) * step;
                if (!Threatens(refuge) && Navigation.IsFree(place, refuge)) return refuge;
            }
        return null;
    }

    private static bool Covers(TimedIndicator mark, Vector3 place)
    {
        var way = place - mark.Transform.Position;
        var (ahead, aside) = (Vector3.Dot(way, mark.Transform.Forward), Vector3.Dot(way, mark.Transform.Right));
        if (mark is LineIndicator) return MathF.Abs(ahead) < mark.Scale / 2 + Berth && MathF.Abs(aside) < mark.Width / 2 + Berth;
        if (new Vector2(ahead, aside).Length() > mark.Scale / 2 + Berth) return false;
        // Beside the tip one stands in every sector.
        return mark is not ArcIndicator || ahead * ahead + aside * aside < 1 || MathF.Abs(MathF.Atan2(aside, ahead)) * Rotation.Degrees < mark.Angle / 2;
    }
}
