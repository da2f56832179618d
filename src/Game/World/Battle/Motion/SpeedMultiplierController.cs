/*
 * Writes one of two speeds to an animator parameter, depending on whether the character is in an
 * attack motion. It checks on entry and in each update, but writes only on a change.
 */
namespace Game;

/// <summary>Gives a state another speed while the character strikes.</summary>
public sealed partial class SpeedMultiplierController : MotionState
{
    /// <summary>The parameter that multiplies the state's speed.</summary>
    public string speedMultiplierParameterName = "";
    public float defaultStateSpeedMultiplier = 1;
    public float attackMotionStateSpeedMultiplier = 1;

    private float _currentSpeedMultiplier = 1;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        // Starts from the state's actual multiplier: if that is 1 and 1 is wanted, nothing is
        // written; if 1.5 is wanted, it is set at once.
        _currentSpeedMultiplier = state.SpeedMultiplier;
        UpdateSpeedMultiplier(animator);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer) => UpdateSpeedMultiplier(animator);

    private void UpdateSpeedMultiplier(Animator animator)
    {
        // Without a live owner the default speed holds.
        var multiplier = _ownerCharacter.Live()?.Battle.IsAttackMotionState == true ? attackMotionStateSpeedMultiplier : defaultStateSpeedMultiplier;
        if (multiplier == _currentSpeedMultiplier) return;
        _currentSpeedMultiplier = multiplier;
        if (speedMultiplierParameterName.Length > 0) animator.SetFloat(TextHash.Of(speedMultiplierParameterName), multiplier);
    }
}
