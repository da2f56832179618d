namespace AI;

/// <summary>Lets the phases change again.</summary>
[Authored]
public sealed partial class AIPhaseCheckOn : BehaviorTask;
