namespace AI;

/// <summary>Goes over to the phase that was found.</summary>
[Authored]
public sealed partial class AIChangeNextPhase : BehaviorTask
{
    public SharedInt sharedNextPhaseID = new();
}
