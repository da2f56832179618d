namespace AI;

/// <summary>Whether the character has a target.</summary>
[Authored]
public sealed partial class AICheckTargetCharacter : BehaviorCondition
{
    public override BehaviorStatus OnUpdate() => Answer(Controller.Value!.TargetCharacter);
}
