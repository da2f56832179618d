namespace Game;

/// <summary>
/// The motion of a skill. The skill is over with it, so attach this to the machine of all skills' motions: one that passes over into the
/// next does not end that.
/// </summary>
public sealed partial class SkillState : SlidingMotionState
{
    public bool useSkillActivationInfos;

    /// <summary>Blows that the clip's own events do not tell of.</summary>
    public List<ActionActivationInfo> skillActivationInfos = [];

    /// <summary>The character turns to its target when the motion begins.</summary>
    public bool updateAttackDirection = true;
    public float attackDirectingAngleSpeed;

    private float _prevPlaybackTime;

    public override bool IsActive
    {
        get => base.IsActive;
        set
        {
            if (base.IsActive == value) return;
            base.IsActive = value;
            if (_ownerCharacter == null) return;
            if (!value) _ownerCharacter.ExitProcess<SkillProcess>();
            else if (updateAttackDirection) _ownerCharacter.Battle.UpdateAttackDirection(attackDirectingAngleSpeed);
        }
    }

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        base.OnStateEnter(animator, state, layer);
        if (_ownerCharacter == null) return;
        _prevPlaybackTime = PlaybackTime(state);
        Activate(_prevPlaybackTime);
        if (_ownerCharacter.FindQXComponent<SkillProcess>() is not { HasMoved: false } cast) return;
        cast.HasMoved = true;
        _ownerCharacter.Battle.SkillStateEnter();
        if (_ownerCharacter.IsMyPlayerCommander() && _ownerCharacter.Battle.currentSkill is { Info._tblSkill.IndicatorType: eIndicatorType.Normal } skill)
            _ownerCharacter.PlayIndicator(skill, useDelay: true, useOverlap: true);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter == null) return;
        var playback = PlaybackTime(state);
        Activate(playback);
        if (useSkillActivationInfos) UpdateActionActivationInfos(playback);
        base.OnStateUpdate(animator, state, layer);
    }

    /// <summary>Fires what lies between the last frame and this one, also across the end of a clip that repeats.</summary>
    public void UpdateActionActivationInfos(float playbackTime)
    {
        foreach (var info in skillActivationInfos)
            if (info.IsDue(_prevPlaybackTime, playbackTime)) _ownerCharacter!.Battle.ActivateSkill(info.triggerName);
        _prevPlaybackTime = playbackTime;
    }

    private void Activate(float playback)
    {
        if (useActivationInfos) UpdateActivationInfos(playback);
        else IsActive = true;
    }
}
