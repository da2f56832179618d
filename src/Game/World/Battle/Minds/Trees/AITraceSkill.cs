namespace AI;

/// <summary>Runs after the target for a skill.</summary>
[Authored]
public sealed partial class AITraceSkill : BehaviorTask
{
    public SharedFloat TraceTime = 1;
}
