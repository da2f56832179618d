using CharacterSystem;

namespace Game;

/// <summary>The motion of a stroke. It can say when the blow falls.</summary>
public partial class AttackState : SlidingMotionState
{
    /// <summary>As the trigger of its attack is called, such as "ACombo01"; empty for a motion outside the chain of strokes.</summary>
    public string Name = "";

    public bool useAttackActivationInfos;

    /// <summary>Blows that the clip's own events do not tell of.</summary>
    public List<ActionActivationInfo> attackActivationInfos = [];

    private float _prevPlaybackTime;

    /// <summary>The stroke was broken off: what remains of its motion holds nobody.</summary>
    public bool ForceExit { get; set; }

    /// <summary>How often its character's strokes had been broken off when this one began.</summary>
    internal int Breaks { get; set; }

    public TriggerName Trigger => field.Letters is null ? field = TriggerName.Of(Name) : field;

    public override bool IsActive
    {
        get => base.IsActive;
        set
        {
            if (base.IsActive == value) return;
            base.IsActive = value;
            if (_ownerCharacter) _ownerCharacter.Battle.AttackMotionStateRefCount += value ? 1 : -1;
        }
    }

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        ForceExit = false;
        base.OnStateEnter(animator, state, layer);
        if (_ownerCharacter == null) return;
        var playback = PlaybackTime(state);
        Activate(playback);
        _prevPlaybackTime = playback;
        _ownerCharacter.Battle.AttackStateEnter(this);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter == null) return;
        var playback = PlaybackTime(state);
        Activate(playback);
        if (useAttackActivationInfos) UpdateActionActivationInfos(playback);
        if (ForceExit) Hold(false, 0);
        else base.OnStateUpdate(animator, state, layer);
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        base.OnStateExit(animator, state, layer);
        if (_ownerCharacter) _ownerCharacter.Battle.AttackStateExit(this, forceExit: false);
    }

    /// <summary>Fires what lies between the last frame and this one, also across the end of a clip that repeats.</summary>
    private void UpdateActionActivationInfos(float playback)
    {
        foreach (var info in attackActivationInfos)
            if (info.IsDue(_prevPlaybackTime, playback)) _ownerCharacter!.Battle.ActivateAttack(info.triggerName);
        _prevPlaybackTime = playback;
    }

    private void Activate(float playback)
    {
        if (useActivationInfos) UpdateActivationInfos(playback);
        else IsActive = true;
    }
}
