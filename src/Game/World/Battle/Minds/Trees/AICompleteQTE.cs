namespace AI;

/// <summary>Ends a trial of quickness.</summary>
[Authored]
public sealed partial class AICompleteQTE : BehaviorTask;
