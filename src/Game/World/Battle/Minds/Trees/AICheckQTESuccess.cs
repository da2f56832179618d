namespace AI;

/// <summary>Whether the player was quick enough.</summary>
[Authored]
public sealed partial class AICheckQTESuccess : BehaviorCondition;
