namespace Game;

// Skills that last as long as their button is held: charges and channels. The first four methods are called with the server's yes.
public partial class CharacterBattle
{
    /// <param name="_startTime">When the charge began, by the server's clock.</param>
    public void BeginChargingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime)
    {
        if (_skill is not null) UseSkill(_skill, coolTime: SecondsApart(_startTime));
    }

    public void EndChargingSkill(Skill? _skill, DateTime _coolTime, bool _success)
    {
        if (_skill is null) return;
        if (_success) StopCharging(_skill);
        else CancelCharging(true);
        // The server has counted them, also for who was thrown amid its answer.
        if (_success) _skill.UseStackPoint();
        CoolDown(_skill, _coolTime);
    }

    /// <param name="_startTime">When the channel began, by the server's clock.</param>
    public void BeginChannelingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime)
    {
        if (_skill is null) return;
        // Whoever was thrown or held meanwhile would stand there with the string drawn.
        if (!IsEnableUseSkill(_skill))
        {
            ShowSkillNoticeMessageText(_skill);
            return;
        }
        StartChanneling(_skill, SecondsApart(_startTime));
        ActionSkill(_skill);
    }

    /// <param name="_startTime">The end of the cool-down.</param>
    public void EndChannelingSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime)
    {
        if (_skill is null) return;
        StopChanneling(_skill);
        CoolDown(_skill, _startTime);
    }

    public void StopCharging(Skill skill) => _owner.Live()?.FindQXComponent<ChargingSkillProcess>()?.StopCharging(skill);

    public void CancelCharging(bool gotoIdle)
    {
        if (IsChargingState) _owner!.FindQXComponentInStack<ChargingSkillProcess>()?.CancelCharging();
    }

    public void StartChanneling(Skill skill, float gapTime) => _owner.Live()?.FindQXComponent<SkillProcess>()?.StartChanneling(skill, gapTime);

    public void StopChanneling(Skill? skill)
    {
        if (skill is not null) _owner.Live()?.FindQXComponent<SkillProcess>()?.StopChanneling(skill);
    }

    /// <summary>Forgets every channel; the next one begins full.</summary>
    public void StopAllChanneling()
    {
        foreach (var skill in skills)
            if (skill.Info._tblPlayerSkill is { SkillUseType: eSkillUseType.Channeling }) (skill.RemainChannelingCount, skill.IsChanneling) = (0, false);
    }

    private static float SecondsApart(DateTime time) => MathF.Abs((float)(time - NetworkDevice.Now).TotalSeconds);
}
