namespace AI;

/// <summary>Whether a skill can be used.</summary>
[Authored]
public sealed partial class AICheckExecuteSkill : BehaviorCondition;
