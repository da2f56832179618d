namespace AI;

/// <summary>The character is at home again.</summary>
[Authored]
public sealed partial class AISetReturnBase : BehaviorTask
{
    public override BehaviorStatus OnUpdate()
    {
        Controller.Value!.IsReturnBase = false;
        return BehaviorStatus.Success;
    }
}
