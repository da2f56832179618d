/*
 * Switches a motion behaviour on and off as its animator state plays. Entering counts the state
 * and evaluates its spans at once, each update evaluates them again, and the exit that brings the
 * count to zero switches it off. Subclasses react by overriding the IsActive setter, which may be
 * called with an unchanged value.
 */
namespace Game;

/// <summary>A behaviour that is in force only within spans of its state, or as long as that plays when it names none.</summary>
public abstract partial class ActivationMotionState : MotionState
{
    public bool useActivationInfos;

    /// <summary>The first that fits decides.</summary>
    public List<StateActivationInfo> activationInfos = [];

    /// <summary>A state that begins anew is entered before it is left.</summary>
    private int _activeStateCount;

    public virtual bool IsActive { get; set; }

    public override void Initialize(Commander ownerCharacter)
    {
        base.Initialize(ownerCharacter);
        IsActive = false;
        _activeStateCount = 0;
    }

    public virtual void UpdateActivation(StateInfo stateInfo)
    {
        // A state of 2 s at normalized time 1.25 is 0.5 s into its pass; at state speed 2 and
        // animator speed 1 it is compared as 1 s.
        if (!useActivationInfos) IsActive = true;
        else UpdateActivationInfos(PlaybackTime(stateInfo) * stateInfo.Speed * (Animator?.Speed ?? 1));
    }

    public virtual void UpdateActivationInfos(float playbackTime)
    {
        foreach (var info in activationInfos)
        {
            // Both ends of a span belong to it.
            if (playbackTime < info.startTime || playbackTime > info.endTime || !HoldsCondition(info)) continue;
            IsActive = true;
            return;
        }
        IsActive = false;
    }

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        CountEnter();
        UpdateActivation(state);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer) => UpdateActivation(state);

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        // On a restart the count goes 1, 2, 1, so the late exit of the old pass leaves the new one
        // active.
        if (--_activeStateCount <= 0) IsActive = false;
    }

    protected void CountEnter() => _activeStateCount++;

    /// <summary>Seconds into the present pass.</summary>
    protected static float PlaybackTime(StateInfo state) => state.Length * (state.NormalizedTime - MathF.Floor(state.NormalizedTime));

    private Animator? Animator => _ownerCharacter.Live()?.Anim?.BaseAnimator.Live();

    /// <summary>
    /// A span without a parameter name always passes; with one it fails while no live animator can
    /// be asked.
    /// </summary>
    private bool HoldsCondition(StateActivationInfo info)
    {
        if (info.conditionFloatParamName.Length == 0) return true;
        if (Animator is not { } animator) return false;
        var value = animator.GetFloat(TextHash.Of(info.conditionFloatParamName));
        return value >= info.conditionFloatParamMin && value <= info.conditionFloatParamMax;
    }
}
