using Game;

namespace AI;

/// <summary>A skill or attack that the dice may fall on.</summary>
public sealed record SkillDiceItem(
    Skill? PhaseSkill = null, Attack? PhaseAttack = null, float ProbabilityScore = 0, float StartInclusive = 0, float EndExclusive = 0);
