namespace AI;

/// <summary>Lets the present phase last.</summary>
[Authored]
public sealed partial class AIPhaseCheckOff : BehaviorTask;
