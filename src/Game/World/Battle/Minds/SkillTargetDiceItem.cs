using Game;

namespace AI;

/// <summary>A target that the dice may fall on.</summary>
public sealed record SkillTargetDiceItem(Commander Target, float ProbabilityScore, float StartInclusive, float EndExclusive);
