namespace AI;

/// <summary>Goes over to a phase.</summary>
[Authored]
public sealed partial class AIChangePhase : BehaviorTask
{
    public int ChangePhaseIndex;
}
