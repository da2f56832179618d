/*
 * Follows the target that the controller had when the step began, planning the path anew in every
 * frame. OnUpdate fails if the owner or target is unfit or the player steers by hand, and succeeds
 * within reach. Whenever it ends, the body is stopped.
 */
using System.Numerics;
using Game;

namespace AI;

/// <summary>Runs after the target until it is near enough.</summary>
[Authored]
public sealed partial class AITrace : BehaviorTask
{
    /// <summary>Replaced by the reach of the character's strokes.</summary>
    public float keepDistance;

    private Commander? _target;
    private Vector3 _destPos;
    private float _keepDistance;

    /// <summary>
    /// Also false without an owner, which keeps OnUpdate from asking IsLedByHand, where an owner is
    /// needed.
    /// </summary>
    private bool isEnableTrace =>
        Owner is { Battle: { HealthPoint.Value: >= 1 } battle } && battle.IsEnableMove() && _target is { Battle.IsTargetDisableState: false };

    /// <summary>The player walks by hand.</summary>
    private bool IsLedByHand => Owner!.IsMyPlayerCommander() && Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.None;

    public override void OnStart()
    {
        if (Owner is not { } owner) return;
        _target = Controller.Value!.TargetCharacter;
        // Where no way is known, it goes straight on.
        if (_target.Live() is { } target) _destPos = target.TF.Position;
        // A reach of 2 at scale 1.5 lets the character stop at 3.
        _keepDistance = Controller.Value.TracingValidMinDistance * owner.ScaleFactor;
        owner.Battle.StopAttack(true);
    }

    public override BehaviorStatus OnUpdate()
    {
        var status = !isEnableTrace || IsLedByHand ? BehaviorStatus.Failure : Approach();
        if (status != BehaviorStatus.Running) Owner?.Movement.StopMoving();
        return status;
    }

    private BehaviorStatus Approach()
    {
        var (mind, owner) = (Controller.Value!, Owner!);
        if (owner.GetDistanceCommander(_target) <= _keepDistance) return BehaviorStatus.Success;
        // Peeking leaves the corner in the queue. When no path is found, _destPos keeps the last
        // corner, or the target's place from the start.
        if (mind.CalculateNavMeshPath(_target!.TF.Position) && mind.NaviPath.TryPeek(out var corner)) _destPos = corner;
        owner.Movement.Move(_destPos - owner.TF.Position);
        return BehaviorStatus.Running;
    }
}
