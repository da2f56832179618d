/*
 * Starts the attack once, then turns it towards the target in every frame. Losing the target or
 * its leaving the reach ends the step with success, not failure, so a sequence goes on.
 */
namespace AI;

/// <summary>Strikes as long as the target is within reach.</summary>
[Authored]
public sealed partial class AIExecuteAttack : BehaviorTask
{
    private float _keepDistance;

    public override void OnStart()
    {
        // Fixed for the whole run: a reach of 2 at scale 1.5 gives 3.
        _keepDistance = Controller.Value!.TracingValidMinDistance * Owner!.ScaleFactor;
        Owner.Battle.PlayAttack();
    }

    public override BehaviorStatus OnUpdate()
    {
        var owner = Owner!;
        if (owner.TargetCharacter is not { Battle.IsTargetDisableState: false } target || owner.GetDistanceCommander(target) > _keepDistance)
        {
            owner.Battle.StopAttack(false);
            return BehaviorStatus.Success;
        }
        owner.Battle.StartAttackDirecting(owner.GetAttackDirection(), 0);
        return BehaviorStatus.Running;
    }

    protected override void OnInterrupted() => Owner?.Battle.StopAttack(false);
}
