/*
 * Holds a tree up while an untransformed player charges or channels. A character that cannot act,
 * or is taunted, fails before that is looked at.
 */
namespace AI;

/// <summary>Waits while a player charges or channels a skill.</summary>
[Authored]
public sealed partial class AISkillWait : BehaviorTask
{
    public override BehaviorStatus OnUpdate()
    {
        var owner = Owner!;
        var battle = owner.Battle;
        if (!battle.IsActionEnableState() || battle.IsTauntState) return BehaviorStatus.Failure;
        var isHeld = !owner.GetTransformState() && owner.IsPlayer() && (battle.IsChargingState || battle.IsChanneling);
        return isHeld ? BehaviorStatus.Running : BehaviorStatus.Success;
    }
}
