/*
 * Holds the character's feet through the sliding base while it casts and, if asked to, directs it
 * from enter to exit. Each step runs the base first.
 */
namespace Game;

/// <summary>The motion before a skill: the character gathers itself.</summary>
public sealed partial class SkillCastingState : SlidingMotionState
{
    /// <summary>It keeps its target before it.</summary>
    public bool useTargetDirection;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        base.OnStateEnter(animator, state, layer);
        // Directing starts even without a valid target; the update below turns the character only
        // while there is one.
        if (useTargetDirection && _ownerCharacter) _ownerCharacter.Battle.StartAttackDirecting(_ownerCharacter.GetAttackDirection(), 0);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        base.OnStateUpdate(animator, state, layer);
        if (useTargetDirection && _ownerCharacter && _ownerCharacter.IsValidTarget) _ownerCharacter.Battle.UpdateAttackDirection();
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        base.OnStateExit(animator, state, layer);
        // Ends what entering began, under the same flag.
        if (useTargetDirection && _ownerCharacter) _ownerCharacter.Battle.StopAttackDirecting();
    }
}
