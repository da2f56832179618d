using MultiGame;

namespace Game;

// Which skills a character has and may use.
public partial class CharacterBattle
{
    /// <summary>Seconds after which a character that fights by itself thinks of its next skill.</summary>
    private const float SecondsToNextAutoSkill = 0.5f;

    private readonly List<Skill> _currentUsingSkills = [];

    /// <summary>Binds the skills to the character and begins their clocks anew.</summary>
    public void InitializeSkillInfos()
    {
        foreach (var skill in skills) skill.ApplyActionTask(_owner!);
    }

    public Skill? FindSkill(int skillID)
    {
        foreach (var skill in skills)
            if (skill.Info._tblSkill?.Skill_ID == skillID) return skill;
        return null;
    }

    public Skill? FindSkill(string triggerName)
    {
        foreach (var skill in skills)
            if (skill.Info._tblSkill?.triggerName == triggerName) return skill;
        return null;
    }

    public Skill? FindSkill(int playerSkillFamily, int skillLinkCount)
    {
        foreach (var skill in skills)
            if (skill.Info._tblPlayerSkill is { } row && row.PlayerSkillFamilyID == playerSkillFamily && row.SkillLinkCount == skillLinkCount) return skill;
        return null;
    }

    public bool IsSkillActivating(Skill? skill) => skill is { IsSkillTimeActive: true };

    public bool IsBanSkill(int index) => BanSkillIndex.Contains(index);

    /// <summary>Whether nothing keeps the character from using the skill now, as far as this client knows.</summary>
    public bool IsEnableUseSkill(Skill? skill) =>
        skill is not null && _owner && IsActionEnableState() && !_owner.GetTransformState() && !IsSkillMotionState && !IsChargingState
        && !IsSilentState && !IsTauntState && !IsChaosState
        && skill.IsCoolTimeOver() && !IsBanSkill(skill.Info.TableIDX) && skill.CheckStackPoint() && skill.CheckRemainInputCoolTime();

    /// <summary>Whether the skill can wait for the end of the one that plays. Held ones cannot.</summary>
    public bool IsEnableReserveSkill(Skill? skill) =>
        skill?.Info._tblPlayerSkill is { SkillUseType: eSkillUseType.Normal or eSkillUseType.Call or eSkillUseType.Develop }
        && _owner && _owner.IsMyPlayerCommander() && IsSkillMotionState && !IsDeathState && !IsBanSkill(skill.Info.TableIDX) && skill.RemainCoolTime <= 0;

    public void SetCurrentSkill(Skill? skill) => currentSkill = skill;

    public void AddCurrentUsingSkill(Skill skill) => _currentUsingSkills.Add(skill);

    public Skill? GetCurrentUsingSkill(int index) => _currentUsingSkills.Count > 0 ? _currentUsingSkills[index] : null;

    /// <summary>Somebody else drives the character: only what its gauge shows of the skill happens here.</summary>
    public void ShowCasting(Skill skill)
    {
        ClearCurrentUsingSkills();
        AddCurrentUsingSkill(skill);
        skill.RemainCastingTime = skill.Info._tblSkill?.castingTime ?? 0;
    }

    public void ClearCurrentUsingSkills() => _currentUsingSkills.Clear();

    /// <summary>A skill begins to be seen: its first motion does. Only the animator calls this.</summary>
    public void SkillStateEnter()
    {
        ReachOut(currentSkill?.Attack);
        if (_owner.Live()?.AiController.Live() is { IsPlaying: true } mind) mind.SetCurrentAutoSkill(true, SecondsToNextAutoSkill);
    }

    /// <summary>An animation has come to a skill's blow.</summary>
    public virtual void ActivateSkill(string triggerName)
    {
        if (_owner == null || FindSkill(triggerName) is not { } skill || !IsActionEnableState()) return;
        if (_owner.FindQXComponent<SkillProcess>() is { } cast) cast.HasStruck = true;
        var isStranger = _owner._objectType is eObjectType.MONSTER or eObjectType.SUMMON || _owner._objectType == eObjectType.PLAYER && !_owner.Stat.HasAuthority;
        skill.ActivateSkill(isStranger);
    }
}
