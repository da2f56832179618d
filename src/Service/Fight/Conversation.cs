using DB;

namespace Service;

/// <summary>
/// Whoever is spoken to reads, so monsters leave him alone from the first line to the last. Other players do not, and nobody can hide in a
/// talk for ever: it protects for so long at most, and no sooner again than that time has passed.
/// </summary>
internal sealed class Conversation(Hero hero) : Distraction(hero, Drift, TimeSpan.FromSeconds(3))
{
    /// <summary>Nobody walks while he talks, but he may take a step back, or still fly from the last blow.</summary>
    private const float Drift = 8;

    /// <summary>Long enough for who reads slowly, or is called away from his screen.</summary>
    private static readonly TimeSpan s_longest = TimeSpan.FromMinutes(30);

    /// <summary>What is left of the time at the end of the last talk.</summary>
    private TimeSpan _left = s_longest;

    public void Begin()
    {
        End();
        var rested = RecordHost.Now() - Over;
        Begin(rested > s_longest ? s_longest : TimeSpan.FromTicks(Math.Min(s_longest.Ticks, (_left + rested).Ticks)));
        _left = default;
    }

    public override void End()
    {
        var now = RecordHost.Now();
        if (now < Over) _left = Over - now;
        base.End();
    }
}
