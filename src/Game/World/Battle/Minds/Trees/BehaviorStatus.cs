namespace AI;

/// <summary>What a task has come to in a frame.</summary>
public enum BehaviorStatus
{
    Failure,
    Success,
    Running,
}
