using System.Numerics;
using DB;

namespace Service;

/// <summary>
/// Whoever is spoken to reads, so monsters leave him alone from the first line to the last. Other players do not, and nobody can hide in a
/// talk for ever: it protects for so long at most, and no sooner again than that time has passed.
/// </summary>
internal sealed class Conversation(Hero hero)
{
    /// <summary>Nobody walks while he talks, but he may take a step back.</summary>
    private const float Drift = 3;

    private static readonly TimeSpan s_longest = TimeSpan.FromSeconds(90), s_lastBlows = TimeSpan.FromSeconds(3);

    /// <summary>What is left of the time at the end of the last talk.</summary>
    private TimeSpan _left = s_longest;
    private DateTime _begin, _end;
    private Vector3 _place;

    public bool IsGoingOn => RecordHost.Now() < _end && Vector3.Distance(hero.Position, _place) < Drift;

    public void Begin()
    {
        End();
        var now = RecordHost.Now();
        var rested = now - _end;
        (_begin, _place) = (now, hero.Position);
        _end = now + (rested > s_longest ? s_longest : TimeSpan.FromTicks(Math.Min(s_longest.Ticks, (_left + rested).Ticks)));
        _left = default;
    }

    public void End()
    {
        var now = RecordHost.Now();
        if (now < _end) (_left, _end) = (_end - now, now);
    }

    /// <summary>The character fights on. What it had begun before does not count.</summary>
    public void Act()
    {
        if (RecordHost.Now() > _begin + s_lastBlows) End();
    }
}
