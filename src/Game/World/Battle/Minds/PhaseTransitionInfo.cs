namespace AI;

/// <summary>When a phase of a fight gives way to the next.</summary>
public sealed class PhaseTransitionInfo(int phaseTransitionID)
{
    public int phaseTransitionID { get; } = phaseTransitionID;

    public List<BattleCondition> battleConditions { get; } = [];
}
