using DB;
using TBL.Skill;

namespace Service;

/// <summary>Whom the running attacks of a character have touched: each touches somebody once, and only so many.</summary>
internal sealed class Strokes
{
    /// <summary>What stays on the ground touches again at each of its ticks, and a little earlier when messages bunch up.</summary>
    private const float TickTolerance = 0.7f;

    /// <summary>After so long the quickest class goes on to its next stroke.</summary>
    private static readonly TimeSpan s_shortest = TimeSpan.FromSeconds(0.33);

    /// <summary>What a slow connection has held up for so long comes all at once, and still counts.</summary>
    private static readonly TimeSpan s_longestDelay = TimeSpan.FromSeconds(3);

    private readonly Dictionary<int, (DateTime Begin, HashSet<NetworkSceneId> Touched)> _running = [];
    private DateTime _struckUntil;

    public bool Touch(Attack attack, NetworkSceneId victim)
    {
        var now = RecordHost.Now();
        if (!_running.TryGetValue(attack.Attack_ID, out var stroke) || now >= stroke.Begin + Tick(attack)) _running[attack.Attack_ID] = stroke = (now, []);
        return stroke.Touched.Count < attack.MaxHitTargetCount && stroke.Touched.Add(victim);
    }

    /// <summary>An attack is over; clients say so after all that it touched. Of strokes that follow each other faster than anybody can strike some count as one.</summary>
    /// <param name="speed">How many times as fast as usual its owner strikes.</param>
    public void End(int attack, float speed)
    {
        if (Attack.Map_.GetValueOrDefault(attack) is { AttackType: eAttackType.Normal })
        {
            var now = RecordHost.Now();
            if (_struckUntil > now + s_longestDelay) return;
            _struckUntil = (_struckUntil > now ? _struckUntil : now) + s_shortest / speed;
        }
        _running.Remove(attack);
    }

    private static TimeSpan Tick(Attack attack) => attack.hitType == eHitType.CycleHit && CycleHit.Map_.GetValueOrDefault(attack.hitTypeID) is { TickCycleTime: > 0 } row
        ? TimeSpan.FromSeconds(row.TickCycleTime * TickTolerance)
        : TimeSpan.FromDays(1);
}
