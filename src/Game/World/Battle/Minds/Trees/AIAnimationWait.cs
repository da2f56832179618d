namespace AI;

/// <summary>Passes the time with a gesture.</summary>
[Authored]
public sealed partial class AIAnimationWait : BehaviorTask
{
    public eAnimationWaitType animWaitType;
    public bool cancel;
    public float randomAddMinWait;
    public float randomAddMaxWait;
}
