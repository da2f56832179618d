/*
 * Compares the present phase with the furthest one that the transitions reach, and hands that
 * one's ID on through sharedNextPhaseID.
 */
namespace AI;

/// <summary>Whether another phase follows the present one.</summary>
[Authored]
public sealed partial class AICheckPhase : BehaviorCondition
{
    public SharedInt sharedNextPhaseID = new();

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        variables.Join(ref sharedNextPhaseID);
    }

    /// <summary>The last phase to which a transition leads counts.</summary>
    public override BehaviorStatus OnUpdate()
    {
        if (Controller.Value is not { CurrentBattlePhase: { } phase } mind) return BehaviorStatus.Failure;
        // With 2 transitions and 4 phases this is 2, so a character in phase 0 is sent to
        // battlePhases[2], past phase 1. The second bound keeps the index inside the list.
        var last = Math.Min(mind.phaseTransitionInfos.Count, mind.battlePhases.Count - 1);
        if (last <= phase.index) return BehaviorStatus.Failure;
        sharedNextPhaseID.Value = mind.battlePhases[last].battlePhaseID;
        return BehaviorStatus.Success;
    }
}
