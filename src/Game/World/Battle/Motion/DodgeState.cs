/*
 * Counts the dodge motions a character is in, raising the count before the base holds the feet and
 * lowering it before the base refreshes the movement lock.
 */
namespace Game;

/// <summary>The motion of a dodge.</summary>
public sealed partial class DodgeState : SlidingMotionState
{
    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter) _ownerCharacter.Battle.DodgeMotionCount++;
        base.OnStateEnter(animator, state, layer);
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter) _ownerCharacter.Battle.DodgeMotionCount--;
        base.OnStateExit(animator, state, layer);
    }
}
