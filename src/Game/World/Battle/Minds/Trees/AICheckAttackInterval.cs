namespace AI;

/// <summary>Whether the character may attack again.</summary>
[Authored]
public sealed partial class AICheckAttackInterval : BehaviorCondition
{
    public override BehaviorStatus OnUpdate() => Answer(Owner!.Battle.attackCoolTime == 0);
}
