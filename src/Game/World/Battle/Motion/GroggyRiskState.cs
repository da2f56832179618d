namespace Game;

/// <summary>A motion in which hits wear its character out faster, or only a span of it.</summary>
public sealed partial class GroggyRiskState : MotionState
{
    public float groggyDamageIncreaseRatio = 1;
    public bool useActivationInfos;

    /// <summary>The first that fits decides; outside all of them the ratio of the whole motion holds.</summary>
    public List<GroggyRiskStateActivationInfo> activationInfos = [];

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer) => SetRatio(RatioAt(state));

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer) => SetRatio(RatioAt(state));

    protected override void OnStateExit(Animator animator, StateInfo state, int layer) => SetRatio(0);

    private float RatioAt(StateInfo state)
    {
        if (!useActivationInfos) return groggyDamageIncreaseRatio;
        var seconds = state.Length * (state.NormalizedTime - MathF.Floor(state.NormalizedTime));
        foreach (var info in activationInfos)
            if (info.startTime <= seconds && seconds <= info.endTime) return info.groggyDamageIncreaseRatio;
        return groggyDamageIncreaseRatio;
    }

    private void SetRatio(float ratio)
    {
        if (_ownerCharacter) _ownerCharacter.Battle.TakeGroggyDamageIncreaseRatioByMotion = ratio;
    }
}
