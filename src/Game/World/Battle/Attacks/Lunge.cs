using System.Numerics;

namespace Game;

/// <summary>
/// Lets a blow come to its target: who stands a step too far away is reached before it falls, and a leap ends beside him.
/// </summary>
public sealed class Lunge(Commander owner)
{
    /// <summary>Metres that are left between two bodies.</summary>
    private const float Closest = 0.3f;

    /// <summary>The part of the reach at which a blow surely touches.</summary>
    private const float Sure = 0.85f;

    /// <summary>The part of the time until the blow in which the way is made: bodies arrive a frame later than they step.</summary>
    private const float InTime = 0.75f;

    /// <summary>Metres that a target may have gone on since the blow was asked for.</summary>
    private const float Late = 1;

    /// <summary>What comes to the way that the motion makes by itself; below 0 for what would run into the target.</summary>
    private float _way;
    private float _seconds, _elapsed;

    /// <summary>The motion of an attack begins.</summary>
    public void Begin(Attack? attack)
    {
        _way = 0;
        if (attack?.Info._tblAttack is not { DashRange: > 0 } row || owner.TargetCharacter is not { Battle.IsTargetDisableState: false } target) return;
        var gap = owner.GetDistanceCommander(target);
        if (gap > row.DashRange + Late || owner.Battle.IsHidden(target) || owner.Anim.Live()?.FindBlow(row.triggerName) is not { } blow) return;
        // Who strikes on his way back has only to stay within reach.
        var farthest = blow.Travel < 0 ? attack.Reach * Sure : row.validMinDistance;
        var end = gap - blow.Travel;
        (_way, _seconds, _elapsed) = (end - Math.Clamp(end, Math.Min(gap, Closest), farthest), blow.Seconds * InTime, 0);
    }

    public void End() => _way = 0;

    /// <summary>What comes to the motion's own step in a frame.</summary>
    public Vector3 Step(float seconds)
    {
        if (_way == 0 || owner.TargetCharacter is not { } target) return Vector3.Zero;
        var before = Part(_elapsed);
        _elapsed += seconds;
        var step = ((target.TF.Position - owner.TF.Position) with { Y = 0 }).Unit() * (_way * (Part(_elapsed) - before));
        if (_elapsed >= _seconds) End();
        return step;
    }

    /// <summary>Slowly at first, while the arm swings back.</summary>
    private float Part(float elapsed)
    {
        var part = Math.Min(1, elapsed / _seconds);
        return part * part;
    }
}
