namespace AI;

/// <summary>A question. The steps after it go on only as long as it holds.</summary>
[Authored]
public abstract partial class BehaviorCondition : BehaviorTask
{
    protected override void OnInterrupted() { }

    protected static BehaviorStatus Answer(bool holds) => holds ? BehaviorStatus.Success : BehaviorStatus.Failure;
}
