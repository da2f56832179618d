namespace AI;

/// <summary>Whether the character only follows.</summary>
[Authored]
public sealed partial class AICheckOnlyTrace : BehaviorCondition;
