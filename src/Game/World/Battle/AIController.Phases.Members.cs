/*
 * Both phase lists exist from construction and have no setter, so phases are added to the lists in
 * place.
 */
namespace AI;

public partial class AIController
{
    public bool useDebugLog;

    public List<BattlePhase> battlePhases { get; } = [];

    public List<PhaseTransitionInfo> phaseTransitionInfos { get; } = [];

    /// <summary>Seconds between two thoughts.</summary>
    public float BaseUpdateInterval { get; set; } = 0.5f;
}
