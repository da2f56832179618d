using DB;
using TBL.Skill;

namespace Service;

/// <summary>Whom the running attacks of a character have touched: each touches somebody once, and only so many.</summary>
internal sealed class Strokes
{
    /// <summary>What stays on the ground touches again at each of its ticks, and a little earlier when messages bunch up.</summary>
    private const float TickTolerance = 0.7f;

    private readonly Dictionary<int, (DateTime Begin, HashSet<NetworkSceneId> Touched)> _running = [];

    public bool Touch(Attack attack, NetworkSceneId victim)
    {
        var now = RecordHost.Now();
        if (!_running.TryGetValue(attack.Attack_ID, out var stroke) || now >= stroke.Begin + Tick(attack)) _running[attack.Attack_ID] = stroke = (now, []);
        return stroke.Touched.Count < attack.MaxHitTargetCount && stroke.Touched.Add(victim);
    }

    /// <summary>An attack is over; clients say so after all that it touched.</summary>
    public void End(int attack) => _running.Remove(attack);

    private static TimeSpan Tick(Attack attack) => attack.hitType == eHitType.CycleHit && CycleHit.Map_.GetValueOrDefault(attack.hitTypeID) is { TickCycleTime: > 0 } row
        ? TimeSpan.FromSeconds(row.TickCycleTime * TickTolerance)
        : TimeSpan.FromDays(1);
}
